/*
 * Decides once, when the scene starts, which controls are visible, going by the game mode, the
 * scene and whether the player is in the safe house. At home it also checks the gift packs and,
 * after a short delay, the talk and the guide that are due. If the player only comes home later, a
 * notification swaps the buttons, but those checks don't run.
 */
namespace KeepTheLamp;

/// <summary>Shows the buttons for the present scene of the survival game, and begins what is due when the player comes home.</summary>
public sealed class OldGameSceneUILogic : Component
{
    private const string FirstCityLit = "Dialogue039";
    private const string AnotherCityLit = "Dialogue047";
    private const string NewCity = "Dialogue043";

    public Button backHomeBtn;
    public SceneObject TaskPanel;
    public SceneObject homeOffers;

    protected override void OnCreate() => backHomeBtn.Clicked = QuickWayHome.Offer;

    protected override void OnStart()
    {
        // False outside survival, in the tutorial and at the airport; there the home button stays
        // hidden and no scene change is reported to the guide.
        var hasWayHome = GlobalConfig.IsSurvival && Scenes.Current is not (GlobalConfig.SCENE_TUTORIAL or GlobalConfig.SCENE_AIRPORT);
        backHomeBtn.SceneObject.SetActive(hasWayHome && !Current.Map.IsInSafeHouse);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE), OnReceiveMoveSafeHouse);
        TaskPanel.SetActive(GlobalConfig.IsSurvival && Scenes.Current != GlobalConfig.SCENE_TUTORIAL);
        if (hasWayHome) DefendGuideMgr.Instance.OnSceneChange();
        if (!Current.Map.IsInSafeHouse) return;

        CheckGiftPack();
        homeOffers.SetActive(hasWayHome);
        After(1, RoundDialogCheck);
        After(1, CheckDefendWinGuide);
    }

    private void OnReceiveMoveSafeHouse()
    {
        backHomeBtn.SceneObject.SetActive(false);
        homeOffers.SetActive(true);
    }

    /// <summary>Begins the guide that follows the defence night that was won last, if there is one.</summary>
    private static void CheckDefendWinGuide() =>
        DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.DefendWin, Current.Run.GetCurPassId() - 1);

    /// <summary>
    /// Starts at most one talk, in a fixed order: a finished game, then a due welcome, then the
    /// hint about the boss item.
    /// </summary>
    private static void RoundDialogCheck()
    {
        var run = Current.Run;
        if (GameVariable.FinishGame && !run.showRoundTalk)
        {
            // Set before the dialog opens, so that the next scene start at home doesn't repeat
            // this talk and can reach the branches below.
            run.showRoundTalk = true;
            // Round 1 gives FirstCityLit, round 2 and later AnotherCityLit.
            Tools.Instance.OpenGameTalkDialog(RoundMgr.Instance.GetCurRoundID() > 1 ? AnotherCityLit : FirstCityLit);
        }
        else if (run.isWelcomeDue)
        {
            run.isWelcomeDue = false;
            Tools.Instance.OpenGameTalkDialog(NewCity, isRunFinishAction: true);
        }
        else if (run.CheckCallBossItemCanCraft() && !run.IsHaveTalkHistory(OldManStuff.RadioAboutFlare))
            Tools.Instance.HoldTalk(OldManStuff.RadioAboutFlare);
    }

    private static void CheckGiftPack()
    {
        GiftPackMgr.Instance.UpdateGiftPack(needSave: false);
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.SearchHouse);
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.DayAfterUnlockCallBossItem);
    }
}
