using Google.Protobuf;
using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.Net;

/// <summary>Commands that no screen sends, and answers that only a remote server gives.</summary>
public sealed class AccountCommandTests : LoggedInTest
{
    [Test]
    public void The_older_command_renames_the_hero_too()
    {
        game.Owning(diamonds: 1000);
        foreach (var name in new[] { "Bob", "Ann", "A b" })
        {
            ServerDataMgr.Instance.OnRpgChangeNameRequest(name);
            game.WaitForServer();
        }

        var hero = Current.Hero;
        Assert.That((hero.playerName, hero.changeNameTimes), Is.EqualTo(("Ann", 1)));
    }

    [Test]
    public void The_server_can_say_that_playing_time_is_over()
    {
        Exchange(ServerDataMgr.Instance.HeroAttributeReq, GameConst.HeroAttributeRequest, new HeroAttributeResponse { IsGameOver = 1 });

        Assert.That(GameVariable.GameOverReason, Is.EqualTo(1));
    }

    [Test]
    public void Reported_progress_moves_its_task_to_the_end_of_the_list()
    {
        game.EnterStory();
        ServerDataMgr.Instance.OnRpgTaskListRequest();
        game.WaitForServer();
        var tasks = TaskMgr.Instance.GetDailyTaskData();
        var (first, count) = (tasks[0].id, tasks.Count);

        Exchange(() => TaskMgr.Instance.FinishMissionReq(TaskType.KILL, 3),
            GameConst.RpgUpdateTaskRequest, new RpgUpdateTaskResponse { DailyTask = { new RpgDailyTaskInfo { Id = first, Step = 3 } } });

        Assert.That((tasks.Count, tasks[^1].id, tasks[^1].step), Is.EqualTo((count, first, 3)));
    }

    [Test]
    public void Goods_for_prestige_can_be_paid_in_diamonds()
    {
        var goods = DropConfig.Instance.prestige[0];
        game.NewRun().Owning(diamonds: 100);

        ServerDataMgr.Instance.OnRpgBuyPrestigeItem(ServerDataMgr.WithDiamonds, goods.ID, 2);
        game.WaitForServer();

        Assert.That(Current.Account.diamond, Is.EqualTo(100 - 2 * goods.D_price));
        Assert.That(PrestigeItemMgr.Instance.GetPrestigeItemNum(goods.ID), Is.EqualTo(2 * goods.count));
    }

    [Test]
    public void A_box_that_the_server_does_not_open_is_kept()
    {
        Current.Account.boxNum = 1;

        Exchange(() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CLICK_TO_OPEN_TREASURE_BOX),
            GameConst.OpenBoxNewRequest, new OpenBoxNewResponse { Status = RefusedStatus.For(ServerError.NotOwned) });

        Assert.That(Current.Account.boxNum, Is.EqualTo(1));
    }

    [Test]
    public void Five_videos_of_the_shop_pay_in_a_day()
    {
        var paid = 0;
        for (var day = 1; day <= 2; day++)
        {
            for (var video = 0; video < 6; video++) NetworkServerVerify.instance.OnADGainDiamon(() => paid++);
            game.WaitForServer().Pass(TimeSpan.FromDays(1));
            Assert.That(paid, Is.EqualTo(5 * day));
        }
    }

    [Test]
    public void Thanks_that_are_switched_off_are_neither_given_nor_refused()
    {
        var (award, refusals) = (OtherConfig.Instance.GetOtherAward("S1")!, 0);
        var bag = game.Server.The<StoryBag>().items;
        var before = bag.ToList();
        GameVariable.PlayerAge = game.Server.The<Identity>().age = 18;
        NetworkNotices.Refused.Add(Count);
        award.Switch = 1;

        for (var visit = 0; visit < 2; visit++) ServerDataMgr.Instance.RpgAuthenticationItem(ServerDataMgr.StoryReward);
        game.WaitForServer();
        NetworkNotices.Refused.Remove(Count);
        award.Switch = 0;

        Assert.That(refusals, Is.Zero);
        Assert.That(bag, Is.EqualTo(before));

        void Count(int _) => refusals++;
    }

    private void Exchange(Action ask, short command, IMessage answer)
    {
        var server = new MadeUpServer();
        game.WaitForServer();
        Web.ConnectTo(server);
        ask();
        game.WaitUntil(() => server.IsAsked);
        server.Answer(new GameResponseFrame(0, command, answer.ToByteArray()).ToBytes());
        game.WaitForServer();
    }
}
