namespace KeepTheLamp;

/// <summary>The button that opens the recommendation. It is shown at home, on the days that have one.</summary>
public sealed class SceneUIPromoteBarLogic : Component
{
    public SceneObject promoteBtn;
    public SceneObject redDot;

    private static int Day => Current.Run.date.day;

    private static ref bool HasLookedToday => ref Day == PromoteShopDialog.FirstDay
        ? ref VoManger.instance.blackBoard.notShowRedDotForPromoteDayTwo
        : ref VoManger.instance.blackBoard.notShowRedDotForPromoteDayThree;

    public void OnClickPromoteBtn()
    {
        HasLookedToday = true;
        redDot.SetActive(false);
        QBDialogManger.Instance.Open<PromoteShopDialog>();
    }

    protected override void OnFrame()
    {
        var isAtHome = GlobalConfig.IsSurvival && Scenes.Current == GlobalConfig.SCENE_MAIN
            && Current.Map.IsInSafeHouse;
        promoteBtn.SetActive(isAtHome && Day is PromoteShopDialog.FirstDay or PromoteShopDialog.LastDay);
        redDot.SetActive(!HasLookedToday);
    }
}
