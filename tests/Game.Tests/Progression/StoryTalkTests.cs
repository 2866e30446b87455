namespace KeepTheLamp.Tests.Progression;

public sealed class StoryTalkTests : LoggedInTest
{
    [ScreenState]
    public static void GameTalkUI(LoggedInGame game)
    {
        game.EnterStory();
        UIMgr.Instance.Open<GameTalkUI>()
            .SetTalkId(Array.FindIndex(TalkConfig.Instance.talk, talk => talk.role == "Player1") + 1, 0, false);
    }

    [Test]
    public void Talks_in_a_row_show_all_their_lines_in_order()
    {
        UIMgr.Instance.Open<GameTalkUI>().SetTalkList([1, 2], isEnd: false);
        Assert.That(Listen(), Is.EqualTo(LinesOf(1).Concat(LinesOf(2))));
    }

    [Test]
    public void After_the_fight_somebody_says_only_his_last_line_and_counts_as_talked_to()
    {
        CombatMgr.Instance.InitTalkWithNpcData(7);
        CombatMgr.Instance.IsFinish = true;
        UIMgr.Instance.Open<GameTalkUI>().SetTalkId(1, npc: 7, isEnd: false);

        Assert.That(Listen(), Is.EqualTo(LinesOf(1).TakeLast(1)));
        Assert.That(CombatMgr.Instance.GetTalkIsFinish(7));
    }

    private static IEnumerable<string> LinesOf(int talk) =>
        TalkConfig.Instance.GetTalkInfoById(talk).talk.Select(line => TalkConfig.Instance.GetTalkAboutInfoById(line.talkId).content);

    private List<string> Listen()
    {
        var lines = new List<string>();
        while (UIMgr.Instance.GetOpen<GameTalkUI>() is { } screen)
        {
            lines.Add(screen.view.msgTF.text);
            game.Step(0.55f);
            game.Press(Key.E);
        }
        return lines;
    }
}
