namespace KeepTheLamp.Tests.Progression;

public sealed class MissionTests : LoggedInTest
{
    private const string Price = Goods.Soap, TalkAfterTheSwap = "Dialogue051";

    [ScreenState]
    public static void MissionItemInfoDialog(LoggedInGame game)
    {
        game.NewRun().EnterSafeHouse();
        QBDialogManger.Instance.PopDialog(DialogConfig.MissionItemInfoDialog, Goods.RunwayGlass, true);
    }

    [ScreenState]
    public static void MissionTradeDialog(LoggedInGame game) => Offer(game, carried: 5);

    [ScreenState]
    public static void MissionHistoryDialog_empty(LoggedInGame game) => game.NewRun().EnterEmptyRoom().Tap("InterphoneBtn");

    [ScreenState]
    public static void MissionHistoryDialog(LoggedInGame game)
    {
        game.NewRun().EnterEmptyRoom();
        foreach (var talk in MetaDialogueConfig.instance.dialogueList.Take(6))
            Current.Run.TryToAddHistory(talk.ID, TalkHistoryVo.TYPE_DIALOGUE);
        game.OnDay(2, hour: 9);
        foreach (var find in (string[])[Goods.RunwayGlass, Goods.RunwayKey])
            Current.Run.TryToAddHistory(find, TalkHistoryVo.TYPE_MISSION_ITEM);
        game.Tap("InterphoneBtn");
    }

    [Test]
    public void One_too_few_buys_nothing()
    {
        MissionTradeDialog(game);
        Assert.That(game.Find<Button>("MissionTradeDialog/TradeBtn").interactable, Is.False);
    }

    [Test]
    public void A_swap_is_paid_shown_counted_and_talked_about()
    {
        Offer(game, carried: 6);
        game.Tap("MissionTradeDialog/TradeBtn");
        game.Step(0.4f);
        game.Tap("MissionItemInfoDialog/OkBtn");
        game.WaitUntil(() => Talking.IsTalking, seconds: 2);

        Assert.That(game.Listen(), Is.EqualTo(Talking.LinesOf(TalkAfterTheSwap)));
        Assert.That(Current.Player.GetBagNoDurabilityItemNumByMetaID(Price), Is.Zero);
        Assert.That(Current.Run.talkHistoryVoList.Select(entry => entry.metaID), Is.EqualTo(new[] { Goods.RunwayKey, TalkAfterTheSwap }));
        Assert.That(game.Find<TaskLogic>("TaskPanel").titleTask.text, Does.EndWith("1/5"));
    }

    [Test]
    public void The_log_begins_with_the_newest_and_shows_it_again_without_its_talk()
    {
        MissionHistoryDialog(game);
        game.Step(0.4f);
        var newest = game.Find("MissionHistoryDialog/List/Viewport/Content").Children[0];
        Assert.That(newest.GetComponent<MissionHistoryCellRender>()!.timeTF.text, Is.EqualTo("Day 2, 09:00"));

        game.Tap(newest);
        game.Step(0.4f);
        Assert.That(game.Find<Text>("MissionItemInfoDialog/Name").text, Is.EqualTo("Runway key"));
        game.Tap("MissionItemInfoDialog/OkBtn");
        game.Tap("MissionHistoryDialog/CloseBtn");
        game.Step(2);
        Assert.That(Talking.IsTalking, Is.False);
    }

    [Test]
    public void The_log_keeps_quiet_about_talks_that_this_city_never_heard()
    {
        game.NewRun().EnterEmptyRoom();
        RoundMgr.Instance.CurRoundInfo.roundId = 2;
        foreach (var talk in (string[])["Dialogue001", "Dialogue004"]) Tools.Instance.HoldTalk(talk);
        game.Listen();
        game.Tap("InterphoneBtn");

        Assert.That(game.Find("MissionHistoryDialog/List/Viewport/Content").Children, Has.Count.EqualTo(1));
        Assert.That(Current.Run.IsHaveTalkHistory("Dialogue001"), "It counts as held, or the map would wait for it for ever");
    }

    [Test]
    public void The_list_of_parts_folds_away_by_itself_and_comes_back_for_good_at_a_tap()
    {
        game.NewRun().EnterEmptyRoom();
        var list = game.Find<TaskLogic>("TaskPanel").content;
        Assert.That(list.IsActive);
        game.Step(10.5f);
        Assert.That(list.IsActive, Is.False);
        game.Tap("TaskPanel/Handle");
        game.Step(11);
        Assert.That(list.IsActive);
    }

    [Test]
    public void Later_the_list_of_parts_unfolds_only_for_a_new_one()
    {
        game.NewRun().OnDay(2).EnterEmptyRoom();
        var list = game.Find<TaskLogic>("TaskPanel").content;
        Assert.That(list.IsActive, Is.False);

        Current.Run.TryToAddHistory(TalkAfterTheSwap, TalkHistoryVo.TYPE_DIALOGUE);
        Assert.That(list.IsActive, Is.False);
        Current.Run.TryToAddHistory(Goods.RunwayKey, TalkHistoryVo.TYPE_MISSION_ITEM);
        Assert.That(list.IsActive);
    }

    private static void Offer(LoggedInGame game, int carried)
    {
        game.NewRun().Carrying(Price, carried).EnterEmptyRoom();
        QBDialogManger.Instance.PopDialog(DialogConfig.MissionTradeDialog, Goods.RunwayKey);
        game.Step(0.4f);
    }
}
