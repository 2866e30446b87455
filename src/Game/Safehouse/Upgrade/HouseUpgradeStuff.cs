namespace KeepTheLamp;

/// <summary>The builder's plan on its easel. It stands there while the house can grow.</summary>
public sealed class HouseUpgradeStuff : HouseFitting
{
    public override void Interactive(SceneObject user) => UIMgr.Instance.Open<HouseBuildUI>();

    protected override void OnStart()
    {
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.SAFE_HOUSE_UPGRADE, CheckCanUp);
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE, CheckCanUp);
        DelegateMgr.Instance.onWorkShopUpRet += CheckCanUp;
        CheckCanUp();
    }

    protected override void OnDestroy()
    {
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.SAFE_HOUSE_UPGRADE, CheckCanUp);
        QuillBoxFacade.NOTIFY.RemoveListener(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE, CheckCanUp);
        DelegateMgr.Instance.onWorkShopUpRet -= CheckCanUp;
    }

    private void CheckCanUp()
    {
        var canGrow = GlobalConfig.IsSurvival && Home.IsHere && PrestigeItemMgr.Instance.CheckHouseCanUpgrade();
        SceneObject.SetActive(canGrow);
        if (canGrow)
            DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.NoiceHouseCanUpgrade, PrestigeItemMgr.Instance.HouseLevel + 1);
    }
}
