/*
 * Turns three notifications into changes of the current run: a new or repaired workshop, a made
 * item, and a sleep. RegisterEvent connects them, and each handler looks up its table row first
 * and does nothing if there is none. The prices are worked out again here from the rows, not
 * handed over by the dialogs, and are taken with WorkPrice.Pay.
 */
namespace KeepTheLamp;

/// <summary>Does the work behind the dialogs of bed, kitchen and workbench.</summary>
public sealed class WorkshopDialogMediator : QBMediatorBasic
{
    private const float LuckShowsAfter = 1;

    public override void RegisterEvent()
    {
        var notify = QuillBoxFacade.NOTIFY;
        notify.AddListener<string, bool>(NotifyConfig.WORKSHOP_DIALOG_CLICK_LEVEL_UP_BTN, OnReceiveLevelupShop);
        notify.AddListener<string>(NotifyConfig.WORKSHOP_DIALOG_CLICK_COMBINE_BTN, OnReceiveClickCombineBtn);
        notify.AddListener<int>(NotifyConfig.WORKSHOP_DIALOG_CLICK_SLEEP_BTN, OnReceiveClickSleepBtn);
    }

    /// <summary>Called when the server has agreed to a new level, just before it is stored.</summary>
    private static void OnReceiveLevelupShop(string workshopType, bool isFix)
    {
        // The server's level is still the old one here. Building from 0 gives row 1 and an upgrade
        // from 2 gives row 3, while a repair at level 2 stays on row 2.
        var level = PrestigeItemMgr.Instance.GetServerWorkShopLv(workshopType) + (isFix ? 0 : 1);
        if (MetaWorkshopConfig.instance.GetWorkshopLevelInfo(workshopType, level) is not { } row) return;

        (isFix ? row.RepairPrice() : row.BuildPrice()).Pay();
        if (!isFix) Raise(workshopType, level);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.GAME_VO_WORKSHOP_LEVEL_CHANGE);
        DelegateMgr.Instance.finishAdCondition.Send();
    }

    private static void Raise(string workshopType, int level)
    {
        Current.Run.SetWorkshopLevelByType(workshopType, level);
        // A first build reaches level 1 and passes without message or sound; they belong to real
        // upgrades.
        if (level > 1)
        {
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.UICOMMON_SHOW_FLY_MSG, QuillBoxFacade.I18N.GetText("FlyMsg_01"));
            ButtonEvents.Play(SoundManger.FX.ProductionAll);
        }
        GameStatistics.instance.CustomEvent("levelUpWorkshop", ("type", workshopType), ("level", Invariant($"{level}")));
    }

    private static void OnReceiveClickCombineBtn(string metaID)
    {
        if (MetaItemConfig.instance.GetMetaItemByID(metaID) is not { } recipe) return;

        // Checked again because the bag may have changed during the work. The test comes before
        // Pay, so a missing material costs the player nothing.
        var price = recipe.CraftPrice(Current.Run);
        if (price.FirstMissing is { } missing)
        {
            var owned = Current.Player.GetOwnItemNumByMetaId(missing.metaID);
            Log.Error($"Try to combine item, but not have enough item: {missing.metaID} need num: {missing.num} have num: {owned}");
            return;
        }

        price.Pay();
        // Both the item and a lucky extra one get the present reform level.
        var reformLv = ReformDataMgr.Instance.GetReformLevelByMetaId(metaID);
        PlayerVoHanlder.GainItem(metaID, recipe.gainNum, reformLv, showTip: true);
        // Draws 1 to 101, so that no chance is quite certain.
        if (Current.Run.GetDoubelGainPercent(metaID) >= Dice.Range(1, 102))
            PlayerVoHanlder.ExtraGainItem(metaID, recipe.gainNum, LuckShowsAfter, reformLv);
        GameStatistics.instance.CustomEvent("combinItem", ("ID", metaID));
        ButtonEvents.Play(SoundManger.FX.GUI_award);
    }

    private static void OnReceiveClickSleepBtn(int index)
    {
        var level = Current.Run.bedWorkshopLevel;
        if (MetaWorkshopConfig.instance.GetSleepInfoByLevelAndIndex(level, index) is not { } sleep) return;

        var vitals = Current.Vitals;
        // The gains are shares of the maximum, not of what is left: 30 percent with a maximum of
        // 120 adds 36.
        vitals.AddBlood(sleep.gainBloodPercent * vitals.maxBlood / 100);
        vitals.AddEnergy(sleep.gainEnergyPercent * vitals.maxEnergy / 100);
        // Pay moves the clock forward, so it must come before the buff, whose finish time counts
        // from waking. Sleep from 1000 for 3600 seconds with a buff of 7200 ends it at 11800, not
        // 8200.
        sleep.Price(Current.Run).Pay();
        GameStatistics.instance.CustomEvent("sleepInBed", ("bedLevel", Invariant($"{level}")), ("sleepType", Invariant($"{index}")));
        Current.Player.AddBuffVo(new BuffVo
        {
            buffID = GlobalConfig.BUFF_ID_NO_SLEEP,
            durationTime = sleep.sleepBuffTime,
            finishTime = Current.Run.date.secondFromStart + sleep.sleepBuffTime,
        });
    }
}
