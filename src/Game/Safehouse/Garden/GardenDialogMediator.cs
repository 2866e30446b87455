/*
 * Carries out what the garden dialogs ask for. The dialogs broadcast a bed's index, RegisterEvent
 * ties each message to a handler, and the handler changes that bed's GardenVo in the current run.
 * Every handler leads to TellChange, on which the beds in the yard redraw themselves. Whether a
 * price can be paid is not tested here; the dialogs disable their buttons for that.
 */
namespace KeepTheLamp;

/// <summary>Does the work behind the garden's dialogs: repair, sow, harvest.</summary>
public sealed class GardenDialogMediator : QBMediatorBasic
{
    /// <summary>The share of the remaining time that an advert saves.</summary>
    private const float AdvertSaves = 0.8f;

    /// <summary>
    /// Repairing costs as much as building level 1 of the garden workshop, so that row must exist
    /// in the configuration.
    /// </summary>
    public static WorkPrice RepairPrice =>
        MetaWorkshopConfig.instance.GetWorkshopLevelInfo(MetaWorkshopConfig.WORKSHOP_TYPE_GARDEN, 1)!.BuildPrice();

    public override void RegisterEvent()
    {
        var notify = QuillBoxFacade.NOTIFY;
        notify.AddListener<int>(NotifyConfig.GARDEN_DIALOG_CLICK_FIX_BTN, OnReceiveFixGardenBtn);
        notify.AddListener<int, MetaItem>(NotifyConfig.GARDEN_DIALOG_CLICK_PLANT_BTN, OnReceivePlantBtn);
        notify.AddListener<int>(NotifyConfig.GARDEN_DIALOG_CLICK_SPEED_UP_BTN, OnReceiveClickSpeedUpBtn);
        notify.AddListener<int>(NotifyConfig.GARDEN_DIALOG_CLICK_AD_SPEED_UP_BTN, OnReceiveClickADSpeedUpBtn);
        notify.AddListener<int>(NotifyConfig.GARDEN_DIALOG_CLICK_HARVEST_BTN, OnReceiveClickHarvestBtn);
    }

    private static void OnReceiveFixGardenBtn(int index)
    {
        RepairPrice.Pay();
        Current.Run.GetOrCreateGardenVo(index).isAlreadyFixed = true;
        TellChange();
        DelegateMgr.Instance.finishAdCondition.Send();
    }

    private static void OnReceivePlantBtn(int index, MetaItem crop)
    {
        crop.PlantPrice().Pay();
        var plot = Current.Run.GetOrCreateGardenVo(index);
        (plot.isDuringUse, plot.fruitMetaID, plot.finishTime) = (true, crop.ID, Current.Run.date.secondFromStart + crop.timeCost);
        TellChange();
    }

    private static void OnReceiveClickSpeedUpBtn(int index)
    {
        PlayerVoHanlder.UseOwnItem(GlobalConfig.FERTILIZER_META_ID, 1);
        // The fertilizer's first effect holds the seconds it saves.
        SpeedUp(index, MetaItemConfig.instance.GetMetaItemByID(GlobalConfig.FERTILIZER_META_ID)!.effect[0].value);
    }

    /// <summary>
    /// With 1000 seconds left, 800 are taken off and 200 remain. A second advert would save 80% of
    /// those 200.
    /// </summary>
    private static void OnReceiveClickADSpeedUpBtn(int index) =>
        SpeedUp(index, Current.Run.GetOrCreateGardenVo(index).SecondsLeft * AdvertSaves);

    private static void SpeedUp(int index, float seconds)
    {
        // The result is not held at the present: a saving longer than the remaining time puts the
        // finish in the past.
        Current.Run.GetOrCreateGardenVo(index).finishTime -= (int)seconds;
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, QuillBoxFacade.I18N.GetText("FlyMsg_14"));
        TellChange();
    }

    private static void OnReceiveClickHarvestBtn(int index)
    {
        var plot = Current.Run.GetOrCreateGardenVo(index);
        if (plot.Crop is { } crop) PlayerVoHanlder.GainItem(crop.ID, crop.gainNum, 0, showTip: true);
        (plot.isDuringUse, plot.fruitMetaID, plot.finishTime) = (false, "", -1);
        TellChange();
        ButtonEvents.Play(SoundManger.FX.GUI_award);
    }

    private static void TellChange() => QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.GAME_VO_GARDEN_VO_CHANGE);
}
