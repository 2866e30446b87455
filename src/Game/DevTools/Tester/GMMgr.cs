using Pb;

namespace KeepTheLamp;

/// <summary>Carries out the commands of the testers' panel. Without <see cref="Settings.HasTesterCommands"/> it does nothing.</summary>
[NoScripts]
public sealed class GMMgr : Singleton<GMMgr>
{
    private static readonly Dictionary<string, GMOper> currencies = new()
    {
        ["Diamond"] = GMOper.Diamonds,
        ["Prestige"] = GMOper.Prestige,
        ["Cap"] = GMOper.Coins,
        ["Energy"] = GMOper.Energy,
    };

    private static readonly Dictionary<string, (GMOper Oper, int Value)> activities = new()
    {
        ["1"] = (GMOper.PayLittle, 1),
        ["2"] = (GMOper.PayMore, 3),
        ["3"] = (GMOper.PayMost, 6),
        ["5"] = (GMOper.FirstTicket, 0),
        ["6"] = (GMOper.SecondTicket, 0),
        ["300"] = (GMOper.RenewDailyBags, 0),
    };

    /// <summary>Whether a defence night can begin on any day and in any house.</summary>
    public bool GMForceOpenDF { get; private set; }

    public short GMForceReformValue { get; private set; }

    /// <param name="param">The text that the tester has typed. If it can't be read, nothing changes.</param>
    public void ReceiveCommond(GMType command, string param)
    {
        if (!Settings.Current.HasTesterCommands) return;

        switch (command)
        {
            case GMType.AddItem: AddItem(param); break;
            case GMType.ChangeTime: ChangeTime(param); break;
            case GMType.FillRoleState: DoFillRoleState(); break;
            case GMType.SetBagLimit: DoSetBagLimit(param); break;
            case GMType.AddCurrency: AddCurrency(param); break;
            case GMType.ForceOpenDF: DoForceOpenDfEntry(param); break;
            case GMType.AddAllWeapon: AddAllWeapon(); break;
            case GMType.ForceReformLv: GMForceSetReformValue(param); break;
            case GMType.ClearBag: ClearBag(); break;
            case GMType.ChangeDfPass: Current.Run.SetPass(Number(param)); break;
            case GMType.Activity: ActivityGM(param); break;
            case GMType.HouseUpgrade: OnHouseUpgradeGM(Number(param)); break;
            case GMType.ExitDefendGame when GlobalConfig.IsDefenceNight: DFGameMgr.Instance.ExitDFGame(); break;
            case GMType.EnqueueGiftPack: GiftPackMgr.Instance.EnqueueTrigger([Number(param)]); break;
            case GMType.FakeBuyGiftPack: OnFakeBuyGiftPack(Number(param)); break;
            case GMType.AirportWin: QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.FINAL_FIGHT_END); break;
        }
    }

    /// <param name="value">For money and energy: the new amount. For a payment: its sum.</param>
    public void OnRpgGMCommondResponse(GMOper oper, int value)
    {
        var hero = Current.Hero;
        switch (oper)
        {
            case GMOper.Diamonds: Current.Account.diamond = value; break;
            case GMOper.Prestige: hero.prestigeCoin = value; break;
            case GMOper.Coins: Current.Account.coins = value; break;
            case GMOper.Energy: hero.energe = value; break;
            default:
                if (oper is GMOper.PayLittle or GMOper.PayMore or GMOper.PayMost) hero.CountPayment(value);
                AdventureVIPMgr.Instance.AskForTimes();
                DelegateMgr.Instance.activityDialogRefreshOld.Send();
                SkillDataMgr.Instance.SyncSkillEffect();
                // A pass also gives diamonds.
                ServerDataMgr.Instance.OnRpgGetDiamondRequest();
                break;
        }
        DelegateMgr.Instance.LoginFinishListener.Send();
        VoManger.instance.Save();
        OldActivityMgr.Instance.AskForState();
    }

    /// <summary>"Item5012,3;Item5009,1"</summary>
    private static void AddItem(string param)
    {
        foreach (var entry in param.Split(';'))
        {
            if (entry.Split(',', StringSplitOptions.TrimEntries) is not [var item, var count]) continue;
            if (!int.TryParse(count, out var num)) return;

            PlayerVoHanlder.GainItem(item, num, reformLv: 0, showTip: true);
        }
    }

    /// <summary>"5day8hour0mins"</summary>
    private static void ChangeTime(string param)
    {
        if (param.Split(["day", "hour", "mins"], StringSplitOptions.RemoveEmptyEntries) is not [var days, var hours, var minutes]) return;

        var seconds = (long)Number(days) * GameDateTime.DAY_SECOND
            + (long)Number(hours) * GameDateTime.HOUS_SECOND + (long)Number(minutes) * GameDateTime.MIN_SECOND;
        if (seconds is >= 0 and <= int.MaxValue) Current.Run.date.SetTime((int)seconds);
    }

    private static void DoFillRoleState()
    {
        var vitals = Current.Vitals;
        vitals.AddBlood(vitals.maxBlood);
        vitals.AddHungry(vitals.maxHungry);
        vitals.AddEnergy(vitals.maxEnergy);
    }

    private static void DoSetBagLimit(string param)
    {
        if (!int.TryParse(param, out var weight)) return;

        // The base value is changed, since the limit is worked out from it whenever the hero changes clothes.
        Current.Vitals.baseMaxWeight += weight - Current.Vitals.maxWeight;
        Current.Vitals.SetMaxWeight(weight);
    }

    /// <summary>"Diamond,100"</summary>
    private static void AddCurrency(string param)
    {
        if (param.Split(',') is [var kind, var amount] && currencies.TryGetValue(kind, out var oper))
            ServerDataMgr.Instance.OnRpgGMCommond(oper, Number(amount));
    }

    private static void AddAllWeapon()
    {
        foreach (var weapon in MetaItemConfig.instance.itemList.Where(item => item.wearType == MetaItem.ITEM_WEAR_TYPE.WEAPON))
            Current.Player.AddItemVoNumInBag(weapon.ID, 1, weapon.GetDurabilityByReformLv(0), reformLv: 0, fromScene: ItemVo.FromCity);
    }

    private static void ClearBag()
    {
        foreach (var item in Current.Player.bagList.ToArray()) Current.Player.SubItemVoNumInBag(item, item.num);
    }

    private static void ActivityGM(string param)
    {
        if (activities.TryGetValue(param, out var activity)) ServerDataMgr.Instance.OnRpgGMCommond(activity.Oper, activity.Value);
    }

    private static void OnHouseUpgradeGM(int level) => ServerDataMgr.Instance.OnRpgOperWarItemRequest(
        PrestigeItemMgr.Upgrade, new WarItemInfo { Id = PrestigeItemMgr.HouseCode, Lv = level }, costList: []);

    private static void OnFakeBuyGiftPack(int trigger)
    {
        foreach (var pack in VoManger.instance.giftPackVo.giftPackList) Log.Info($"ActiveGiftPack{pack.curTriggerID} {pack.curGiftPackID}");
        if (VoManger.instance.giftPackVo.GetActiveGiftPackVo(trigger) is not { } offered)
        {
            TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("GMUI_NoPack"));
            return;
        }
        GiftPackMgr.Instance.OnBuyFinish(trigger);
        if (GiftPackConfig.Instance.GetGiftPackInfoById(offered.curGiftPackID) is { } row) GiftPackMgr.GainShopItemByProductID(row.shopID);
    }

    private static int Number(string text) => int.TryParse(text, out var number) ? number : 0;

    private void DoForceOpenDfEntry(string param)
    {
        GMForceOpenDF = param == "true";
        DelegateMgr.Instance.onDayChange.Send();
    }

    private void GMForceSetReformValue(string param)
    {
        GMForceReformValue = param switch { "ReformLv = 1" => 1, "ReformLv = 2" => 2, _ => 0 };
        if (param == "ReformLv = 3") Activities.SpacielGiftHandle(ActivityType.FirstRecharge);
    }
}
