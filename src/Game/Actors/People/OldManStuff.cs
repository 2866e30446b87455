namespace KeepTheLamp;

/// <summary>
/// Old Wick in the safe house, who rebuilds weapons. He is there from one level of the house on, and in any house after the city is won.
/// </summary>
public sealed class OldManStuff : Component, IInteractiveable
{
    public const string RadioAboutFlare = "Dialogue041";

    /// <summary>The stage of the house from which on he lives there.</summary>
    private const int HouseWorthIt = 4;

    private const string TalkAboutFlare = "Dialogue042";

    public float interactiveRange = 1.5f;
    public bool isPlayUseInteractiveItemAnimation;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    private static bool IsAtHome => GlobalConfig.IsSurvival && Current.Map.IsInSafeHouse
        && (GameVariable.FinishGame || DFGameMgr.Instance.GetCurrentSafeInfo()?.house >= HouseWorthIt);

    private static bool HasFlareToShow =>
        Current.Run.CheckCallBossItemCanCraft() && Current.Run.IsHaveTalkHistory(RadioAboutFlare)
            && !Current.Run.IsHaveTalkHistory(TalkAboutFlare);

    public void Interactive(SceneObject user)
    {
        if (GameVariable.FinishGame) UIMgr.Instance.Open<RoundTalkUI>();
        else if (HasFlareToShow) Tools.Instance.HoldTalk(TalkAboutFlare);
        else UIMgr.Instance.OpenUI("ReformTalkUI");
    }

    protected override void OnStart() => CheckIsShow();

    private void CheckIsShow() => SceneObject.SetActive(IsAtHome);
}
