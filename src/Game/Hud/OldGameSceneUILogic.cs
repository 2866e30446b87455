namespace KeepTheLamp;

/// <summary>Shows the buttons that belong to the place, and looks after what is due when the player comes home.</summary>
public sealed class OldGameSceneUILogic : Component
{
    public Button backHomeBtn;

    private static bool IsSafeHouse => VoManger.instance.mapVo.CurrentEnterBuildVo is { isSetAsSafeHouse: true };

    protected override void OnCreate() => backHomeBtn.Clicked = QuickWayHome.Offer;

    protected override void OnStart()
    {
        var hasWayHome = GlobalConfig.IsSurvival && Scenes.Current is not (GlobalConfig.SCENE_TUTORIAL or GlobalConfig.SCENE_AIRPORT);
        backHomeBtn.SceneObject.SetActive(hasWayHome && !IsSafeHouse);
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.CALL_TO_MOVE_SAFE_HOUSE, () => backHomeBtn.SceneObject.SetActive(false));
        if (IsSafeHouse) CheckGiftPack();
    }

    private static void CheckGiftPack()
    {
        GiftPackMgr.Instance.UpdateGiftPack(needSave: false);
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.SearchHouse);
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.DayAfterUnlockCallBossItem);
    }
}
