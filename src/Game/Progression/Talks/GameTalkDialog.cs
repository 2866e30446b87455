/*
 * Shows one talk at a time and queues those that arrive meanwhile. Taps lead through the lines to
 * Finish, which runs the talk's closing action, reports to the defence guide and closes the
 * dialog. If talks are waiting, goesOn stays set while the dialog is closed, and GoOnWhenFree
 * reopens it once the number of open windows has fallen back to windowsBelow.
 */
namespace KeepTheLamp;

/// <summary>Plays the talks of the survival game line by line, one talk after the other.</summary>
public sealed class GameTalkDialog : QBDialogBasic
{
    private const string ThenTradeForPart = "popMissionTrade";
    private const string ThenAskForFinalFight = "popConfirmFinalFight";
    private const string ThenAskForName = "popNamingUI";
    private const string ThenShowRoundAward = "showRoundAward";
    private const string Radio = "Interphone";

    public TalkView view;

    private readonly Queue<Talk> waiting = [];
    private Talk? current;
    private int lineIndex;
    /// <summary>
    /// The number of open windows without this dialog, taken before the finish action can open
    /// more.
    /// </summary>
    private int windowsBelow;
    private bool goesOn;

    private static int OpenWindows => QBDialogManger.Instance.GetOpenUICount() + UIMgr.Instance.GetOpenUICount();

    private static string PlayerName => Current.Hero.playerName;

    public void OnShow(MetaDialogue meta, bool isRunFinishAction, short guideID)
    {
        var talk = new Talk(meta, isRunFinishAction, guideID);
        if (current == null) Begin(talk);
        else waiting.Enqueue(talk);
    }

    /// <summary>
    /// The queue is kept, as GoOnWhenFree still needs it after closing.
    /// </summary>
    public override void OnHide() => current = null;

    public void OnTapOnScreen()
    {
        if (current == null || !view.HasBeenRead) return;

        // With three lines, two taps move the index to 1 and 2, and the third makes it 3 and ends
        // the talk.
        if (++lineIndex < current.Meta.queueList.Length)
        {
            ButtonEvents.Play(SoundManger.FX.GUI_Click);
            RefreshMsg(current.Meta);
        }
        else Finish(current);
    }

    /// <summary>
    /// Bound on creation because GoOnWhenFree has its work to do while the dialog is closed.
    /// </summary>
    protected override void OnCreate() => Listen(DelegateMgr.Instance.handleDialog, GoOnWhenFree);

    private void Begin(Talk talk)
    {
        (current, lineIndex) = (talk, 0);
        var other = talk.Meta.rightAvatarIcon;
        view.Meet(Current.Run.playerCharacterType, other);
        if (other == Radio && talk.GuideID == 0) SoundManger.instance.PlayFX(SoundManger.FX.Walkie_talkie);
        RefreshMsg(talk.Meta);
    }

    private void RefreshMsg(MetaDialogue meta)
    {
        // Begin comes here with index 0, so a talk needs at least one line.
        var line = meta.queueList[lineIndex];
        // The name is put in after translation, so each translation must keep the <PlayerName>
        // mark. Any side other than "l" counts as right.
        view.Say(QuillBoxFacade.I18N.GetText(line.msg).Replace("<PlayerName>", PlayerName), isLeft: line.side == "l");
    }

    private void Finish(Talk talk)
    {
        // This has to precede the finish action. With one window below, 2 are open and 1 is noted;
        // if the action opens NamingUI, 2 remain after closing, and the next talk waits until that
        // is closed too.
        windowsBelow = OpenWindows - 1;
        if (talk.RunsFinishAction) DoRunFinishAction(talk.Meta);
        if (talk.GuideID != 0) DefendGuideMgr.Instance.OnGuideFinish(talk.GuideID);
        DelegateMgr.Instance.onDefendGuideBrocast.Send(DefendGuideBrocastType.OnTalkDialogClose, true, 0);

        goesOn = waiting.Count > 0;
        Close();
    }

    /// <summary>Begins the next talk once all windows that the last one has opened are closed.</summary>
    private void GoOnWhenFree()
    {
        if (!goesOn || OpenWindows > windowsBelow) return;

        // Cleared before opening, so that another signal can't take a second talk from the queue.
        goesOn = false;
        QBDialogManger.Instance.Open<GameTalkDialog>(_ => Begin(waiting.Dequeue()));
    }

    private static void DoRunFinishAction(MetaDialogue meta)
    {
        switch (meta.finishAction)
        {
            case ThenTradeForPart:
                QBDialogManger.Instance.PopDialog(DialogConfig.MissionTradeDialog, meta.finishActionArg);
                break;
            case ThenAskForFinalFight:
                FinalFightManger.AskToBegin();
                break;
            // A player who already has a name isn't asked again; the case then does nothing.
            case ThenAskForName when PlayerName == "":
                UIMgr.Instance.Open<NamingUI>();
                break;
            case ThenShowRoundAward:
                ShowRoundAward();
                break;
        }
    }

    /// <summary>Shows the reward for the last city. It was paid already when the city was won.</summary>
    private static void ShowRoundAward()
    {
        // roundId already counts the new city: at 5, the reward shown is that of round 4.
        var won = RoundMgr.Instance.CurRoundInfo.roundId - 1;
        var (cups, prestige) = (RoundConfig.Instance.GetGainCupByRound(won), RoundConfig.Instance.GetGainPrestigeByRound(won));
        if (cups > 0 || prestige > 0) UIMgr.Instance.Open<GainItemsUI>().SetItemList(null, prestige: prestige, cup: cups);
    }

    private sealed record Talk(MetaDialogue Meta, bool RunsFinishAction, short GuideID);
}
