namespace KeepTheLamp;

/// <summary>The builder's plan in the safe house, which opens the upgrade screen. It is there while there is a next level.</summary>
public sealed class HouseUpgradeStuff : HouseFitting
{
    public override void Interactive(SceneObject user)
    {
        if (!Home.RefusesWork()) UIMgr.Instance.Open<HouseBuildUI>();
    }

    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.SAFE_HOUSE_UPGRADE), CheckCanUp);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE), CheckCanUp);
        Listen(DelegateMgr.Instance.onWorkShopUpRet, CheckCanUp);
        CheckCanUp();
    }

    private void CheckCanUp()
    {
        var canGrow = GlobalConfig.IsSurvival && Home.IsHere && PrestigeItemMgr.Instance.CheckHouseCanUpgrade();
        SceneObject.SetActive(canGrow);
        if (canGrow)
            DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.NoiceHouseCanUpgrade, PrestigeItemMgr.Instance.HouseLevel + 1);
    }
}
