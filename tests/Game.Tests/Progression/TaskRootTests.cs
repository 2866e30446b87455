namespace KeepTheLamp.Tests.Progression;

public sealed class TaskRootTests : LoggedInTest
{
    private int wins;

    [ScreenState]
    public static void TaskRoot(LoggedInGame game)
    {
        game.NewRun().EnterEmptyRoom().Find("TaskPanel").SetActive(false);
        Show(game, CombatPassType.FindItem);
        Find(Checkpoint.pass_2[0]);
    }

    private static CheckPointInfo Checkpoint => CombatMgr.Instance.GetCurrentCheckPointInfo()!;

    [Test]
    public void The_last_thing_on_the_list_wins_the_fight_once()
    {
        var panel = Show(game, CombatPassType.FindItem);
        wins = 0;
        DelegateMgr.Instance.combatWin.Add(() => wins++);

        Find(Checkpoint.pass_2[0]);
        Assert.That((panel.title.text, wins), Is.EqualTo(("Goal 1/2", 0)));
        Assert.That(panel.tasks[1].text, Does.EndWith("1/1"));
        Assert.That(panel.tasks[1].color, Is.Not.EqualTo(panel.tasks[2].color));

        Find(Checkpoint.pass_2[1]);
        Find(Checkpoint.pass_2[1]);
        Assert.That((panel.title.text, wins), Is.EqualTo(("Goal 2/2", 1)));
    }

    [Test]
    public void A_talk_with_the_one_who_is_sought_wins_the_fight()
    {
        Show(game, CombatPassType.FindNpc);
        CombatMgr.Instance.SetTalkFinish(Checkpoint.pass_1[0] + 1);
        Assert.That(CombatMgr.Instance.IsWin, Is.False);

        CombatMgr.Instance.SetTalkFinish(Checkpoint.pass_1[0]);
        Assert.That(CombatMgr.Instance.IsWin);
    }

    [TestCase(CombatPassType.KillAll, 10, ExpectedResult = true)]
    [TestCase(CombatPassType.KillAll, 11, ExpectedResult = false)]
    [TestCase(CombatPassType.CountDown, 11, ExpectedResult = true)]
    public bool It_stays_out(CombatPassType goal, int wonCheckpoints)
    {
        CombatMgr.Instance.ShowProgress(wonCheckpoints);
        var panel = Show(game, goal);
        game.Step(16);
        Assert.That(panel.title.text, Is.EqualTo("Goal 0/1"));
        return panel.content.IsActive;
    }

    [TestCase("1_3", ExpectedResult = "Top floor, far right")]
    [TestCase("2_3", ExpectedResult = "At the far right")]
    [TestCase("5_10", ExpectedResult = "On one of the floors, far left")]
    public string It_says_where_the_exit_or_the_boss_is(string place) => Show(game, row => row.ID == place).tasks[1].text;

    private static void Find(ItemIDAndCount item) => ItemMgr.Instance.AddTaskItem(new CombatItemInfo { id = item.id, count = item.count });

    private static TaskRoot Show(LoggedInGame game, CombatPassType goal) => Show(game, row => row.pass == (short)goal);

    private static TaskRoot Show(LoggedInGame game, Predicate<CheckPointInfo> isThePlace)
    {
        CombatMgr.Instance.SelectMapIndex = Array.FindIndex(DungeonConfig.Instance.checkpoint, isThePlace);
        var panel = Resources.Load<ObjectTemplate>("Prefab/GUI/SceneUI/TaskRoot")!.Copy<TaskRoot>(UIMgr.Instance.UIRoot);
        game.Step();
        return panel;
    }
}
