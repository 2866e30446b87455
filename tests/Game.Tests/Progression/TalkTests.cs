namespace KeepTheLamp.Tests.Progression;

public static class Talking
{
    public static bool IsTalking => QBDialogManger.Instance.CheckDialogIsOpen(nameof(GameTalkDialog));

    public static string Line(this LoggedInGame game) => game.Find<TalkView>("GameTalkDialog").msgTF.text;

    /// <summary>Taps through a talk.</summary>
    /// <returns>The lines of the talk.</returns>
    public static List<string> Listen(this LoggedInGame game)
    {
        var lines = new List<string>();
        while (IsTalking)
        {
            lines.Add(game.Line());
            game.Step(0.55f);
            game.Press(Key.Enter);
        }
        return lines;
    }

    public static LoggedInGame Named(this LoggedInGame game, string name = "Spoon")
    {
        ServerDataMgr.Instance.OnPlayerNamingRequest(name, ServerDataMgr.FirstName, 0);
        return game.WaitForServer();
    }

    /// <summary>Ends Mei's talks on the map, so that they don't get in a test's way. She knows the player's name.</summary>
    public static LoggedInGame WithRadioSilence(this LoggedInGame game)
    {
        foreach (var (talk, _) in GlobalConfig.BIG_MAP_DIALOGUES)
            Current.Run.TryToAddHistory(talk, TalkHistoryVo.TYPE_DIALOGUE);
        var onTheMap = DefendGuideConfig.Instance.guideCfg.Where(step => step.entryType == DefendGuideEntryType.BigMapDay);
        VoManger.instance.roundVo.defendGuideFinishList.AddRange(onTheMap.Select(step => step.groupID));
        return Current.Hero.playerName == "" ? game.Named() : game;
    }

    public static IEnumerable<string> LinesOf(string talk) => MetaDialogueConfig.instance.GetMetaDialogueByID(talk)!.queueList
        .Select(line => QuillBoxFacade.I18N.GetText(line.msg).Replace("<PlayerName>", Current.Hero.playerName));
}

public sealed class TalkTests : LoggedInTest
{
    [ScreenState]
    public static void GameTalkDialog(LoggedInGame game)
    {
        game.NewRun().EnterSafeHouse();
        Tools.Instance.OpenGameTalkDialog("Dialogue003");
    }

    [ScreenState]
    public static void GameTalkDialog_longest_line(LoggedInGame game)
    {
        game.NewRun().Named("WWWWWWW").EnterSafeHouse();
        var (talk, line) = MetaDialogueConfig.instance.dialogueList
            .SelectMany(talk => talk.queueList, (talk, line) => (talk, line))
            .MaxBy(said => QuillBoxFacade.I18N.GetText(said.line.msg).Length);
        Tools.Instance.OpenGameTalkDialog(talk.ID);
        foreach (var _ in talk.queueList.TakeWhile(earlier => earlier != line))
        {
            game.Step(0.55f);
            game.Press(Key.E);
        }
    }

    [Test]
    public void Two_quick_taps_lead_on_by_one_line()
    {
        game.NewRun().EnterEmptyRoom();
        Tools.Instance.OpenGameTalkDialog("Dialogue001");
        game.Step(0.6f);
        game.Tap("GameTalkDialog");
        game.Step(0.3f);
        game.Tap("GameTalkDialog");

        Assert.That(game.Line(), Is.EqualTo("Krrk."));
    }

    [Test]
    public void Whoever_speaks_nods_although_time_stands_still()
    {
        game.NewRun().EnterEmptyRoom();
        Tools.Instance.OpenGameTalkDialog("Dialogue001");
        var talk = game.Find<TalkView>("GameTalkDialog");
        var (speaker, listener) = (talk.leftIcon.Transform, talk.rightIcon.Transform);

        game.Step(0.1f);
        Assert.That(speaker.LocalAngle, Is.LessThan(-1));
        Assert.That(listener.LocalAngle, Is.Zero);
        game.Step(0.6f);
        Assert.That(speaker.LocalAngle, Is.Zero.Within(0.01f));
    }

    [Test]
    public void A_second_talk_waits_for_the_first_and_for_what_that_leads_to()
    {
        game.NewRun().EnterEmptyRoom();
        var offer = MetaDialogueConfig.instance.dialogueList.First(talk => talk.finishAction == "popMissionTrade").ID;
        Tools.Instance.OpenGameTalkDialog(offer, isRunFinishAction: true);
        Tools.Instance.OpenGameTalkDialog("Dialogue002");

        Assert.That(game.Listen(), Is.EqualTo(Talking.LinesOf(offer)));
        game.Step(0.5f);
        game.Tap("MissionTradeDialog/LaterBtn");
        Assert.That(game.Listen(), Is.EqualTo(Talking.LinesOf("Dialogue002")));
        Assert.That(Time.Scale, Is.EqualTo(1));
    }

    [Test]
    public void A_talk_that_waits_does_not_follow_into_the_next_scene()
    {
        game.NewRun().EnterEmptyRoom();
        Tools.Instance.OpenGameTalkDialog("Dialogue004", isRunFinishAction: true);
        Tools.Instance.OpenGameTalkDialog("Dialogue002");
        game.Listen();
        game.EnterStreet();

        Assert.That(Talking.IsTalking, Is.False);
    }

    [Test]
    public void The_map_tells_what_is_due_once()
    {
        game.NewRun().Named().OnDay(2).Enter(GlobalConfig.SCENE_MAP).Step(0.1f);
        Assert.That(game.Listen(), Is.EqualTo(Talking.LinesOf("Dialogue014")));
        game.Enter(GlobalConfig.SCENE_MAP).Step(0.1f);
        Assert.That(Talking.IsTalking, Is.False);
    }

    [TestCase(1, false, ExpectedResult = true)]
    [TestCase(2, false, ExpectedResult = false)]
    [TestCase(2, true, ExpectedResult = true)]
    public bool A_talk_of_the_first_city_is_told_elsewhere_only_by_force(short city, bool isForced)
    {
        game.NewRun();
        RoundMgr.Instance.CurRoundInfo.roundId = city;
        Tools.Instance.OpenGameTalkDialog("Dialogue001", forceOpen: isForced);
        return Talking.IsTalking;
    }

    [Test]
    public void The_new_city_shows_the_award_of_the_last_one_and_does_not_pay_it_again()
    {
        game.NewRun();
        (RoundMgr.Instance.CurRoundInfo.roundId, Current.Run.isWelcomeDue) = (2, true);
        var coins = Current.Account.coins;
        game.EnterSafeHouse().WaitUntil(() => Talking.IsTalking);
        game.Listen();
        game.Step(2);

        var shown = game.Find("GainItemsUI").GetComponentsBelow<Text>().Select(label => label.text);
        Assert.That(shown, Has.Some.Contains($"{RoundConfig.Instance.GetGainCupByRound(1)}"));
        Assert.That(Current.Account.coins, Is.EqualTo(coins));
    }
}
