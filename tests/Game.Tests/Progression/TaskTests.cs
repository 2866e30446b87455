/*
 * Tests the tasks of the story mode from both ends: progress is given to the server's Tasks or
 * earned by playing, and the outcome is read from the client's TaskMgr, from the screen and from
 * the two bags. Most rewards are collected by pressing the take button or through
 * Bot.TakeWhatIsDue. The look-in task is the yardstick for payment, as its brooms can be counted:
 * AssertLookingInHasPaid compares client and server with the number that so many payments must
 * give. Requests are answered only after a wait, so tests call WaitForServer before they judge.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Items;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Net;
using KeepTheLamp.Tests.Playthrough;
using Pb;
using static KeepTheLamp.Tests.Modes.Fights.HomeScreens;
using static KeepTheLamp.Tests.Playthrough.Sight;
using static KeepTheLamp.Tests.Progression.TaskScreens;

namespace KeepTheLamp.Tests.Progression;

public sealed class TaskTests : LoggedInTest
{
    /// <summary>
    /// The id of a row in the task table, as Tasks.paidToday keeps it, and not a TaskType.
    /// </summary>
    private const int LookIn = 7;

    /// <summary>How many brooms the hero has when he comes home, and how many the task gives.</summary>
    private const int BroomsBefore = 2, BroomsPaid = 5;

    private static TaskMgr Lists => TaskMgr.Instance;

    private static IndexConfig Table => IndexConfig.Instance;

    /// <summary>
    /// Reads the dot on the button of the home, which can be found even while the task screen is
    /// open above it.
    /// </summary>
    private bool HasDotAtHome => game.Find("Bottom/Tasks").Find("RedDot")!.IsActive;

    /// <summary>
    /// Both clicks land before the server is waited for, so the second meets a request that is
    /// still open. One payment makes 2 + 5 = 7 brooms; a second would make 12. A single press on OK
    /// must also lead back to the tasks, with no second reward window left in between.
    /// </summary>
    [Test]
    public void A_double_tap_pays_once_and_without_a_complaint()
    {
        game.AtStoryHome(won: 2).Press("Bottom/Tasks");
        var button = game.Find<Button>(FirstTakeBtn);
        button.Click();
        button.Click();
        game.WaitForServer().Step(0.5f);

        Assert.That(IsOpen(nameof(GainItemsUI)));
        game.Press("GainItemsUI/ContentPanel/OkBtn");
        Assert.That(IsOpen(nameof(TaskUI)));
        Assert.That(HasDotAtHome, Is.False);
        AssertLookingInHasPaid(times: 1);
    }

    /// <summary>
    /// The screen is closed between the click and the answer, so the payment must reach the
    /// client's bag without a TaskUI to receive it.
    /// </summary>
    [Test]
    public void An_answer_that_finds_the_screen_closed_still_pays()
    {
        game.AtStoryHome(won: 2).Press("Bottom/Tasks").Find<Button>(FirstTakeBtn).Click();
        UIMgr.Instance.CloseAllUI();
        game.WaitForServer();

        AssertLookingInHasPaid(times: 1);
    }

    /// <summary>
    /// Runs once for each value of serverAgreed. The press on the dead line must log both expected
    /// messages; then the line comes back, Enter is pressed, and the bot collects whatever is still
    /// due. Either way the hero must end with exactly one payment, 7 brooms, on both sides.
    /// </summary>
    [Test]
    public void A_broken_line_loses_and_doubles_nothing([Values] bool serverAgreed)
    {
        game.AtStoryHome(won: 2).Press("Bottom/Tasks");
        var line = new BadLine(game.Server, GameConst.RpgGetTaskGiftRequest, serverAgreed);
        Web.ConnectTo(line);
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        game.Press(FirstTakeBtn);

        line.IsDead = false;
        game.Step(0.5f);
        game.Press(Key.Enter);
        game.WaitForServer().Step(0.5f);
        new Bot(game).TakeWhatIsDue();

        AssertLookingInHasPaid(times: 1);
    }

    [Test]
    public void A_task_stays_paid_over_a_restart_and_comes_again_once_a_day()
    {
        var bot = new Bot(game.AtStoryHome(won: 7));
        game.Server.The<Tasks>().Count(TaskType.WIN, 1);
        // The single win counted above leaves the daily WIN task at step 1 and unpaid, which makes
        // it the witness for the turn of the day further down.
        Assert.That(bot.TakeWhatIsDue(), Is.EqualTo(2), "Looking in, and the weapon for seven places");

        game.Restart();
        Preferences.Set(GlobalConfig.FirstInMod2, 1);
        game.Press("Title/Menu/Game/Story").Pass(TimeSpan.FromHours(11));
        // Eleven hours on it is still the same day: no dot, nothing to take, and the win is still
        // counted after the restart.
        Assert.That((HasDotAtHome, bot.TakeWhatIsDue(), Daily(TaskType.WIN).step), Is.EqualTo((false, 0, 1)));

        game.Pass(TimeSpan.FromHours(2));
        // Thirteen hours after the start the day has turned: looking in is due again and the step
        // of WIN is back at 0. The weapon does not come a second time.
        Assert.That((bot.TakeWhatIsDue(), Daily(TaskType.WIN).step), Is.EqualTo((1, 0)));

        foreach (var days in new[] { -1, 1 })
        {
            game.Pass(TimeSpan.FromDays(days));
            Assert.That(bot.TakeWhatIsDue(), Is.Zero, "A clock that is put back and forth brings no day");
        }
        // Two payments on two days: 2 + 2 * 5 = 12 brooms.
        AssertLookingInHasPaid(times: 2);
    }

    /// <summary>
    /// The deeds are done through the game itself, and Repeat reads the client's list after each of
    /// them without asking for a new one. Looking in needs no deed here. At the end the bot
    /// collects everything, and each row of the daily table must stand as paid.
    /// </summary>
    [Test]
    public void Every_daily_task_is_done_by_playing_and_shows_it_unasked()
    {
        game.WellOff();
        game.Server.The<StoryHero>().cleared = 10;
        game.Server.The<StoryBag>().items[Broom] = 3;

        game.Press("Bottom/Equipment");
        Repeat(TaskType.ENHANCED_WEAPONS, () => game.Press("ContentPanel/ActionBtn").Step(0.3f));
        game.Press("EquipControlUI/ContentPanel/StarBtn");
        Repeat(TaskType.GET_STARS, () => game.Press("EquipStarUpUI/ContentPanel/StarBtn").Step(2f));
        UIMgr.Instance.CloseAllUI();
        Repeat(TaskType.MOP_UP, () =>
        {
            ServerDataMgr.Instance.MoppingUpDungeonReq();
            game.WaitForServer();
        });
        UIMgr.Instance.CloseAllUI();
        // Each Repeat ends as soon as its task is no longer under way, so wins and kills that were
        // already counted at place 9 shorten the two loops that follow.
        Repeat(TaskType.KILL_BOSS, () => ClearPlace(9));
        Repeat(TaskType.WIN, () => ClearPlace(6));
        Repeat(TaskType.KILL, () => ClearPlace(6));

        new Bot(game).TakeWhatIsDue();
        Assert.That(Lists.GetDailyTaskData().Select(task => task.ntype), Has.Exactly(Table.Task.Length).EqualTo(TaskState.Paid));
    }

    [Test]
    public void Every_branch_task_pays_at_the_end_of_the_way_and_the_wall_is_full()
    {
        var bot = new Bot(game.ReadyFor("5_10"));
        game.AtStoryHome(won: DungeonConfig.Instance.checkpoint.Length, level: 60);
        bot.TakeWhatIsDue();

        Assert.That(Lists.GetBranchData().Select(task => task.ntype), Has.Exactly(Table.Task2.Length).EqualTo(TaskState.Paid));
        // The wall lists the latest entry first, hence the table in reverse. Comparing the weapons
        // by id then shows that the client's bag has each one that the server gave.
        Assert.That(Lists.GetMainTaskData().Select(entry => entry.id), Is.EqualTo(Table.Index.Select(row => row.ID).Reverse()));
        Assert.That(BagMgr.Instance.Listed(BagItemType.Weapon).Select(weapon => weapon.id),
            Is.EquivalentTo(game.Server.The<StoryBag>().weapons.Keys));
    }

    [Test]
    public void An_entry_on_the_wall_keeps_its_date()
    {
        game.AtStoryHome(won: 9).Pass(TimeSpan.FromDays(3));
        // The first entry is earned with nine places won, the second three days later by raising
        // cleared to 10. The newer one stands on top with its own day, and the older must not take
        // over the day on which the wall is opened.
        game.Server.The<StoryHero>().cleared = 10;
        game.Press("Bottom/Tasks").Press("Tabs/Main");

        var rows = new[] { "TaskMainItem0", "TaskMainItem1" }.Select(game.Find<TaskMainItem>)
            .Select(row => (row.date.text, row.content.text));
        Assert.That(rows, Is.EqualTo(new[] { ("2026-03-05", Table.Index[1].Dec), ("2026-03-02", Table.Index[0].Dec) }));
    }

    [Test]
    public void Only_the_kills_of_the_hero_count()
    {
        game.AtStoryHome(won: 6).InFight(6);
        // The list is fixed before the first one falls, so the indices below keep naming the same
        // three enemies.
        var dead = Enemies.Take(3).ToList();
        Fell(dead[0], by: HeroMgr.Instance.HeroEntity);
        Fell(dead[1], by: dead[2].SceneObject);
        // The hero is named as the attacker here too, but the attack value marks the kill as
        // scripted. Of three deaths only the first may count.
        Fell(dead[2], by: HeroMgr.Instance.HeroEntity, HitInfoData.ScriptedKill);

        Assert.That((Lists.GetKillZombie(), Lists.GetKillBoss()), Is.EqualTo((1, 0)));
    }

    [Test]
    public void The_first_fight_after_midnight_counts_for_the_new_day()
    {
        game.Server.The<Tasks>().Count(TaskType.KILL, 1000);
        game.AtStoryHome(won: 6).Pass(TimeSpan.FromDays(1));
        // The client has not been told of the new day yet, so it still shows the 1000 kills as
        // done. Going into the fight must bring the fresh list, and the one kill then makes 1, not
        // 1001.
        Assert.That(Daily(TaskType.KILL).ntype, Is.EqualTo(TaskState.Done), "Yesterday's list");

        game.InFight(6);
        Fell(Enemies.First(), by: HeroMgr.Instance.HeroEntity);

        Assert.That(Lists.GetKillZombie(), Is.EqualTo(1));
    }

    [TestCase(TaskType.KILL, null)]
    [TestCase(TaskType.ENHANCED_WEAPONS, nameof(EquipControlUI))]
    [TestCase(TaskType.GET_STARS, nameof(EquipControlUI))]
    public void Go_leads_to_where_it_is_done(TaskType type, string? screen)
    {
        game.WellOff().Press("Bottom/Tasks");
        // The rows on the screen are named by their place in the list, which depends on the state
        // of the tasks, so the index is looked up at the moment of the press.
        game.Press($"TaskDailyItem{Lists.GetDailyTaskData().ToList().IndexOf(Daily(type))}/UnderWay/GoBtn");

        Assert.That((UIMgr.Instance.CheckUIIsOpen(nameof(TaskUI)), TopWindow?.Name), Is.EqualTo((false, screen)));
    }

    [Test]
    public void What_can_be_taken_stands_first_and_an_update_goes_last()
    {
        game.AtStoryHome(won: 2);
        // 2 is under way, 3 done and 4 paid, as in TaskState. The game knows neither the state 1 nor the task 99.
        (int Id, int State)[] told = [(5, 2), (3, 4), (7, 3), (2, 3), (1, 1), (99, 3)];
        Lists.UpdateTask(
            new RpgTaskListResponse { DailyTask = { told.Select(task => new RpgDailyTaskInfo { Id = task.Id, Ntype = task.State }) } });
        // The done tasks lead, 2 before 7 although it was told later; then comes 5, which is under
        // way, then 3, which is paid, and last 1 with its unknown state. Task 99 is left out.
        Assert.That(Lists.GetDailyTaskData().Select(task => task.id), Is.EqualTo(new[] { 2, 7, 5, 3, 1 }));

        Lists.UpdateTask(
            new RpgUpdateTaskResponse { DailyTask = { new RpgDailyTaskInfo { Id = 5 }, new RpgDailyTaskInfo { Id = 99, Ntype = 2 } } });
        // Task 5 moves from the third place to the end, behind even the unknown state, while the
        // others keep their order. Its Ntype is not set and therefore 0. Task 99 is no more let in
        // by an update than by a list.
        Assert.That(Lists.GetDailyTaskData().Select(task => task.id), Is.EqualTo(new[] { 2, 7, 3, 1, 5 }));
    }

    [TestCase(1, ExpectedResult = true, TestName = "A new player is shown the tasks although none is due")]
    [TestCase(2, ExpectedResult = false, TestName = "Later the dot waits for a task that is due")]
    public bool The_dot_at_home(int won)
    {
        var tasks = game.Server.The<Tasks>();
        tasks.Count(TaskType.WIN);
        // Without this the reward for looking in would be due and would light the dot in both
        // cases.
        tasks.paidToday.Add(LookIn);
        game.AtStoryHome(won);
        // Taken before the tasks are opened, because opening them puts the dot out in either case.
        var hadDot = HasDotAtHome;

        game.Press("Bottom/Tasks");
        Assert.That(HasDotAtHome, Is.False);
        return hadDot;
    }

    /// <summary>
    /// The list knows only ids, so the type is found through the table. Single makes the test fail
    /// unless exactly one listed task has that type.
    /// </summary>
    private static TaskDailyItemPb Daily(TaskType type) =>
        Lists.GetDailyTaskData().Single(task => Table.GetTaskInfoById(task.id)!.taskType == (int)type);

    /// <summary>
    /// Does the deed until the task is no longer under way. Each deed must raise the step, so one
    /// that counts for nothing fails at once, with the type in the message, instead of looping
    /// forever. A task that is already done is left alone.
    /// </summary>
    private static void Repeat(TaskType type, Action deed)
    {
        while (Daily(type) is { ntype: TaskState.UnderWay } before)
        {
            deed();
            Assert.That(Daily(type).step, Is.GreaterThan(before.step), $"{type}");
        }
    }

    /// <summary>
    /// The default attack is meant to fell with one blow. A caller can put a special value such as
    /// ScriptedKill in its place.
    /// </summary>
    private static void Fell(ZombieObjectHolder enemy, SceneObject? by, int attack = 1_000_000) =>
        enemy.OnReceiveHitInfo(new HitInfoData { attacker = by, attackValue = attack });

    /// <summary>Wins a place with a hero that nothing can hurt.</summary>
    private void ClearPlace(int place)
    {
        game.InFight(place);
        GameVariable.InvincibleTime = float.MaxValue;
        Assert.That(new Bot(game).WinPlace());
        // The answer of the server is awaited before the scene changes, and the home must stand
        // again before Repeat reads the progress or enters the next fight.
        game.WaitForServer().Enter(GlobalConfig.SCENE_WELCOME).WaitFor("SetUpSceneUI");
    }

    /// <summary>
    /// Expects 2 + 5 * times brooms, in the client's bag and in the server's alike, so a reward
    /// booked on one side only fails as well. The task must also stand as paid at that moment.
    /// </summary>
    private void AssertLookingInHasPaid(int times)
    {
        var brooms = BroomsBefore + times * BroomsPaid;
        Assert.That((BagMgr.Instance.GetOwnedCount(Broom), game.Server.The<StoryBag>().items[Broom]), Is.EqualTo((brooms, brooms)));
        Assert.That(Daily(TaskType.LOOK_IN).ntype, Is.EqualTo(TaskState.Paid));
    }
}
