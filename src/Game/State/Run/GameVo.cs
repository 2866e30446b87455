using System.Globalization;

namespace KeepTheLamp;

/// <summary>The saved record of a run of the survival game: the clock, the workshops, the talks, and what has happened so far.</summary>
public sealed class GameVo : IJsonSerializable
{
    private const int CallBossDayRow = 8;

    /// <summary>The levels of the workshops; 0 for a broken one.</summary>
    public int bedWorkshopLevel, foodWorkshopLevel, toolWorkshopLevel;

    /// <summary>The factors for prices.</summary>
    public float energyCostPercent = 1;
    public float hungryCostPercent = 1;
    public float weaponSubTypeCostPercent = 1;
    public float equipSubTypeCostPercent = 1;
    public float foodSubTypeCostPercent = 1;
    public float materialTypeCostPercent = 1;

    /// <summary>The bonuses of the hero's skills, in percent.</summary>
    public int skillSearchChestExtraGainPercent;
    public int skillToolWorkShopDoublePercent;
    public int skillFoodWorkShopDoublePercent;
    public int skillEatExtraGainPercent;
    public int skillCriticalRate;

    /// <summary>Whether there is a run that can be continued.</summary>
    public bool isValidData;

    /// <summary>The hero lies dead, and the player hasn't chosen yet whether he gets up again.</summary>
    public bool mayGetUp;

    public bool IsOver => !isValidData && !mayGetUp;

    /// <summary>The hero, 0 to 2.</summary>
    public int playerCharacterType;

    /// <summary>How often the hero was revived.</summary>
    public int rebornTime;

    /// <summary>How many people have died in this run. After some deaths all others attack the hero.</summary>
    public int npcDeadNum;

    // Kept for scripts and saves: the game itself reads neither of these two.
    public int playIADRewardTime;
    public bool isFirstTimeGame;

    public GameDateTime date = new();

    /// <summary>Switches for scripts. The game itself sets none.</summary>
    public BooleanSwitchVo switchVo = new();

    public ChestVo storageBox = new();

    /// <summary>The strangers who have appeared in a building. None appears in a second one.</summary>
    public List<string> alreadyUsedNpcIDList = [];

    public List<BuyShopItemTimeVo> buyShopItemTimeVoList = [];
    public List<TalkHistoryVo> talkHistoryVoList = [];
    public List<GardenVo> gardenVoList = [];

    /// <summary>The day of the last defence night that was won.</summary>
    public int lastDefendDay;

    /// <summary>The won defence night after which the hero hasn't slept yet; 0 for none.</summary>
    public int nightToSleepOff;

    /// <summary>
    /// The day on which the run goes on when it is loaded, as the player counts it: the day after a won night is slept through first.
    /// </summary>
    public int DayToGoOn => date.day + (nightToSleepOff == 0 ? 1 : 2);

    /// <summary>The next defence night, from 1 on. The server keeps it.</summary>
    public int defendGamePass;

    /// <summary>
    /// The round whose airport was won in this run; 0 until then. It says where to go on if the game is closed on the way out.
    /// </summary>
    public int wonRound;

    /// <summary>Whether the hero has just landed in a new city, and the talk and the reward for it are still to come.</summary>
    public bool isWelcomeDue;

    /// <summary>Whether the talk about the won city has been held.</summary>
    public bool showRoundTalk;

    /// <summary>How many flares were fired to call a boss.</summary>
    public int forceCallBossTime;

    /// <summary>Makes the record of a new run, which begins in the morning.</summary>
    public static GameVo StartRun()
    {
        var run = new GameVo { isValidData = true };
        run.date.secondFromStart = GameDateTime.FirstMorning;
        run.date.Recalculate();
        return run;
    }

    /// <summary>The factor for the price of making an item.</summary>
    public float GetItemCostPercent(string finalItemMetaID) => TypeOf(finalItemMetaID) switch
    {
        MetaItem.ITEM_TYPE.MATERIAL => materialTypeCostPercent,
        MetaItem.ITEM_TYPE.EQUIPMENT => equipSubTypeCostPercent,
        MetaItem.ITEM_TYPE.THROWABLE or MetaItem.ITEM_TYPE.WEAPON => weaponSubTypeCostPercent,
        MetaItem.ITEM_TYPE.FOOD => foodSubTypeCostPercent,
        var type => Unknown(type, 1),
    };

    /// <summary>The chance that making an item gives two, in percent.</summary>
    public int GetDoubelGainPercent(string finalItemMetaID) => TypeOf(finalItemMetaID) switch
    {
        MetaItem.ITEM_TYPE.FOOD => skillFoodWorkShopDoublePercent,
        MetaItem.ITEM_TYPE.MATERIAL or MetaItem.ITEM_TYPE.EQUIPMENT or MetaItem.ITEM_TYPE.THROWABLE or MetaItem.ITEM_TYPE.WEAPON
            => skillToolWorkShopDoublePercent,
        var type => Unknown(type, 0),
    };

    /// <param name="type">"Bed", "Food" or "Tool".</param>
    public int GetWorkshopLevelByType(string? type) => type switch
    {
        MetaWorkshopConfig.WORKSHOP_TYPE_BED => bedWorkshopLevel,
        MetaWorkshopConfig.WORKSHOP_TYPE_FOOD => foodWorkshopLevel,
        MetaWorkshopConfig.WORKSHOP_TYPE_TOOL => toolWorkshopLevel,
        _ => UnknownWorkshop(type),
    };

    public void SetWorkshopLevelByType(string? type, int level)
    {
        switch (type)
        {
            case MetaWorkshopConfig.WORKSHOP_TYPE_BED: bedWorkshopLevel = level; break;
            case MetaWorkshopConfig.WORKSHOP_TYPE_FOOD: foodWorkshopLevel = level; break;
            case MetaWorkshopConfig.WORKSHOP_TYPE_TOOL: toolWorkshopLevel = level; break;
            default: UnknownWorkshop(type); break;
        }
    }

    public GardenVo GetOrCreateGardenVo(int index)
    {
        var garden = gardenVoList.Find(garden => garden.index == index);
        if (garden == null) gardenVoList.Add(garden = GardenVo.GetNewOne(index));
        return garden;
    }

    /// <summary>How often an offer of the shop was bought in this run.</summary>
    public int GetShopBuyTime(string shopMetaID) => buyShopItemTimeVoList.Find(item => item.shopMetaID == shopMetaID)?.num ?? 0;

    public void CountShopBuy(string shopMetaID)
    {
        var record = buyShopItemTimeVoList.Find(item => item.shopMetaID == shopMetaID);
        if (record == null) buyShopItemTimeVoList.Add(record = new BuyShopItemTimeVo { shopMetaID = shopMetaID });
        record.num++;
    }

    public bool IsHaveTalkHistory(string metaID) => talkHistoryVoList.Exists(talk => talk.metaID == metaID);

    public void TryToAddHistory(string metaID, int type)
    {
        if (IsHaveTalkHistory(metaID)) return;

        talkHistoryVoList.Add(new TalkHistoryVo { type = type, time = date.secondFromStart, metaID = metaID });
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.MISSION_HISTORY_VO_CHANGE);
    }

    /// <summary>
    /// The next day on which a defence night can begin, perhaps today. After each won night there are some days without one.
    /// Null if none comes.
    /// </summary>
    public int? NextDefendDay
    {
        get
        {
            // No night comes to the smallest houses, which share the first picture.
            if (DefendConfig.Instance.GetSafeZoneInfo(PrestigeItemMgr.Instance.HouseLevel) is not { house: >= 2 }) return null;

            // First open_time days of peace, then close_time days on which the night can begin, and so on.
            if (DefendConfig.Instance.GetDFCheckPointInfo(GetCurPassId()) is not { close_time: > 0 } night) return null;
            return date.day + Math.Max(0, night.open_time - (date.day - lastDefendDay) % (night.open_time + night.close_time));
        }
    }

    /// <summary>Whether a defence night can begin today.</summary>
    public bool CheckShowDefendEntry() =>
        GetCurPassId() <= DefendConfig.Instance.checkpoint.Length && (GMMgr.Instance.GMForceOpenDF || NextDefendDay == date.day);

    public int GetCurPassId() => Math.Max(1, defendGamePass);

    /// <summary>To be called when a defence night is won.</summary>
    public void AddPass()
    {
        var won = GetCurPassId();
        (lastDefendDay, nightToSleepOff) = (date.day, won);
        SetPass(won + 1);

        VoManger.instance.Save();
        VoManger.instance.SaveBackUp();
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.DefendWin, won.ToString(CultureInfo.InvariantCulture));
    }

    public void SetPass(int pass) => defendGamePass = Math.Clamp(pass, 1, Math.Max(1, DefendConfig.Instance.checkpoint.Length));

    public void AddForceCallBossTime() => forceCallBossTime++;

    /// <summary>The day from which the flare that calls a boss can be made; -1 in the first city, where it can't.</summary>
    public int GetCallBossItemCraftDay()
    {
        var round = RoundMgr.Instance.GetCurRoundID();
        if (round < 2) return -1;

        var row = RoundConfig.Instance.GetRoundValueById(CallBossDayRow);
        return Math.Clamp(row.Value_begin + (round - 2) * row.Value_increasing, 0, row.Value_limit);
    }

    public bool CheckCallBossItemCanCraft() => GetCallBossItemCraftDay() is >= 0 and var day && date.day >= day;

    public void Fields(JsonFields json)
    {
        json.Field("a", ref bedWorkshopLevel);
        json.Field("b", ref foodWorkshopLevel);
        json.Field("c", ref toolWorkshopLevel);
        json.Field("d", ref energyCostPercent, missing: 1);
        json.Field("e", ref hungryCostPercent, missing: 1);
        json.Field("f", ref weaponSubTypeCostPercent, missing: 1);
        json.Field("g", ref equipSubTypeCostPercent, missing: 1);
        json.Field("h", ref foodSubTypeCostPercent, missing: 1);
        json.Field("i", ref materialTypeCostPercent, missing: 1);
        json.Field("j", ref isValidData);
        json.Field("key_may_get_up", ref mayGetUp);
        json.Field("k", ref playerCharacterType);
        json.Field("l", ref rebornTime);
        json.Field("m", ref npcDeadNum);
        json.Field("n", ref playIADRewardTime);
        json.Record("o", date);
        json.Record("p", switchVo);
        json.Record("q", storageBox);
        json.Field("a1", ref skillSearchChestExtraGainPercent);
        json.Field("a2", ref skillToolWorkShopDoublePercent);
        json.Field("a3", ref skillFoodWorkShopDoublePercent);
        json.Field("a4", ref skillEatExtraGainPercent);
        json.Field("a5", ref skillCriticalRate);
        json.Field("a6", ref isFirstTimeGame);
        json.Field("key_last_defend_day", ref lastDefendDay);
        json.Field("key_night_to_sleep_off", ref nightToSleepOff);
        json.Field("key_welcome_due", ref isWelcomeDue);
        json.Field("a7", ref showRoundTalk);
        json.Field("a8", ref forceCallBossTime);
        json.Field("key_won_round", ref wonRound);
        json.Objects("r", alreadyUsedNpcIDList, (json, ref id) => json.Field("a", ref id));
        json.Records("s", buyShopItemTimeVoList);
        json.Records("t", talkHistoryVoList, talk => talk.IsValid);
        json.Records("u", gardenVoList);
    }

    private static int UnknownWorkshop(string? type)
    {
        Log.Error($"There is no workshop \"{type}\".");
        return 0;
    }

    private static MetaItem.ITEM_TYPE? TypeOf(string metaID)
    {
        var meta = MetaItemConfig.instance.GetMetaItemByID(metaID);
        if (meta == null) Log.Error($"There is no item \"{metaID}\".");
        return meta?.type;
    }

    private static int Unknown(MetaItem.ITEM_TYPE? type, int answer)
    {
        if (type != null) Log.Error("Unknow item type: " + type);
        return answer;
    }
}
