using Pb;

namespace KeepTheLamp;

/// <summary>What the server keeps of the player's house: its level, its workshops, and the prestige items.</summary>
public sealed class PrestigeItemMgr : Singleton<PrestigeItemMgr>
{
    /// <summary>The kinds of requests for a workshop or the house.</summary>
    public const int Upgrade = 1, BreakOrFix = 2;

    // The states of a workshop in such a request
    public const int Whole = 0, Broken = 1;

    /// <summary>The server's number for the house.</summary>
    public const int HouseCode = 4;

    /// <summary>The level of the house at which the player gets the first cannon as a present.</summary>
    private const int HouseWithFirstCannon = 2;

    /// <summary>The names of the workshops by the server's numbers.</summary>
    private static readonly Dictionary<int, string> workshopsByServerCode = new()
    {
        [1] = MetaWorkshopConfig.WORKSHOP_TYPE_BED,
        [2] = MetaWorkshopConfig.WORKSHOP_TYPE_FOOD,
        [3] = MetaWorkshopConfig.WORKSHOP_TYPE_TOOL,
        [HouseCode] = GameConst.SaveHouseName,
    };

    private readonly Dictionary<string, WarItemInfo> workshops = [];
    private readonly Dictionary<string, int> bag = [];
    private readonly Dictionary<string, int> timesBought = [];

    public IReadOnlyList<string> SpecialItemsID => ItemIds.Special;

    public Dictionary<int, SpecialItemInfo> SpecialItemDataDic { get; } = [];

    public int HouseLevel => GetServerWorkShopLv(GameConst.SaveHouseName);

    private SafeZoneInfo House => DefendConfig.Instance.GetSafeZoneInfo(HouseLevel)!;

    private static IEnumerable<string> WorkshopIds => workshopsByServerCode.Values.Where(id => id != GameConst.SaveHouseName);

    private static int HighestHouseLevel => DefendConfig.Instance.safezone.Length;

    public bool CheckIsSpecialItem(string ID) => SpecialItemsID.Contains(ID);

    public int GetPrestigeItemNum(string itemId) => bag.GetValueOrDefault(itemId);

    public int CheckBuyTime(string itemId) => timesBought.GetValueOrDefault(itemId);

    /// <summary>The level of a workshop, even if it is broken now.</summary>
    public int GetServerWorkShopLv(string workShopId) =>
        workshops.TryGetValue(workShopId, out var workshop) ? workshop.Lv : workShopId == GameConst.SaveHouseName ? 1 : 0;

    public bool CheckWorkShopNotBroken() => WorkshopIds.All(id => Current.Run.GetWorkshopLevelByType(id) > 0);

    /// <summary>Whether the house allows a higher level of a workshop.</summary>
    public bool CheckWorkShopCanUpgrade(string workshopType) =>
        !WorkshopIds.Contains(workshopType) || GetServerWorkShopLv(workshopType) < House.house;

    /// <summary>Whether all workshops have the level that the next house needs.</summary>
    public bool CheckHouseCanUpgrade() =>
        WorkshopIds.All(id => GetServerWorkShopLv(id) >= House.house) && CheckWorkShopNotBroken() && HouseLevel < HighestHouseLevel;

    public void OnSpecailItemDataRet(IEnumerable<SpecialItemInfo> itemsList)
    {
        SpecialItemDataDic.Clear();
        foreach (var item in itemsList) SpecialItemDataDic.TryAdd(item.onlyID, item);
        PlayerVoHanlder.SyncSpecailItem();
    }

    public void SyncPrestigeItem(IEnumerable<PrestigeItemInfo> itemList, bool addToBag)
    {
        Log.Info("Sync prestige items");
        bag.Clear();
        timesBought.Clear();
        foreach (var item in itemList)
        {
            bag.TryAdd(item.Id, (int)item.Count);
            timesBought.TryAdd(item.Id, (int)item.Buytimes);
        }
        PlayerVoHanlder.SyncPrestigeItemCount(addToBag);
        DelegateMgr.Instance.onBuyPrestigeItem.Send();
    }

    public void OnWorkShopDataRet(IEnumerable<WarItemInfo> WorkShopList)
    {
        workshops.Clear();
        foreach (var workshop in WorkShopList)
        {
            if (workshopsByServerCode.TryGetValue(workshop.Id, out var id)) workshops.TryAdd(id, workshop);
        }
        if (workshops.TryGetValue(GameConst.SaveHouseName, out var house)) house.Lv = Math.Min(house.Lv, HighestHouseLevel);

        foreach (var id in WorkshopIds) Current.Run.SetWorkshopLevelByType(id, UsableLevel(workshops.GetValueOrDefault(id)));
        DFGameMgr.Instance.DFHouseID = HouseLevel;
    }

    /// <summary>Asks the server to raise, break or repair a workshop. Nothing is changed or paid until it agrees.</summary>
    /// <param name="brokeState">With <paramref name="isBreakOrFix"/>: <see cref="Broken"/> breaks, <see cref="Whole"/> repairs.</param>
    public void WorkShopUpgradeReq(string? workshopType, bool isBreakOrFix, int brokeState)
    {
        var (code, id) = workshopsByServerCode.FirstOrDefault(known => known.Value == workshopType);
        if (id == null || (id == GameConst.SaveHouseName && !CheckHouseCanUpgrade())) return;
        if (!isBreakOrFix && !CheckWorkShopCanUpgrade(id))
        {
            TipsMgr.Instance.OpenTips(LanguageConfig.Instance.GetUIStr("DefendUI15"));
            return;
        }

        var (server, level) = (ServerDataMgr.Instance, GetServerWorkShopLv(id));
        if (isBreakOrFix) server.OnRpgOperWarItemRequest(BreakOrFix, new WarItemInfo { Id = code, Lv = level, Broken = brokeState }, []);
        else server.OnRpgOperWarItemRequest(Upgrade, new WarItemInfo { Id = code, Lv = level + 1 }, PrestigeCost(id, level + 1));
        VoManger.instance.Save();
    }

    public void OnWorkShopUpgradeRet(int oper, WarItemInfo dataInfo)
    {
        if (workshopsByServerCode.TryGetValue(dataInfo.Id, out var id))
        {
            // The server has told this level before, and it was paid then.
            if (oper == Upgrade && dataInfo.Lv == GetServerWorkShopLv(id)) return;

            if (id != GameConst.SaveHouseName) ChangeWorkshop(id, oper, dataInfo);
            else if (oper == Upgrade) RaiseHouse(dataInfo);

            // Stored last: the listeners called above still need the old level.
            workshops[id] = dataInfo;
        }
        if (id != GameConst.SaveHouseName) DelegateMgr.Instance.onWorkShopUpRet.Send();
        VoManger.instance.Save();
    }

    private static int UsableLevel(WarItemInfo? workshop) => workshop is { Broken: Whole } ? workshop.Lv : 0;

    /// <summary>The part of a price that the server takes: the prestige items.</summary>
    private static IEnumerable<PrestigeItem> PrestigeCost(string id, int level)
    {
        var price = id == GameConst.SaveHouseName
            ? DefendConfig.Instance.GetSafeZoneInfo(level)?.makeId.Select(cost => (cost.id, cost.count))
            : MetaWorkshopConfig.instance.GetWorkshopLevelInfo(id, level)?.itemCost.Select(cost => (id: cost.metaID, count: cost.num));
        return price?.Where(cost => MetaItemConfig.instance.CheckIsPrestgeItem(cost.id))
            .Select(cost => new PrestigeItem { Id = cost.id, Count = (uint)cost.count }) ?? [];
    }

    private static void ChangeWorkshop(string id, int oper, WarItemInfo workshop)
    {
        // Paid only if the workshop is still broken here, since the answer may come twice.
        var isRepair = oper == BreakOrFix && workshop.Broken == Whole && Current.Run.GetWorkshopLevelByType(id) == 0;
        if (oper == BreakOrFix) Current.Run.SetWorkshopLevelByType(id, UsableLevel(workshop));
        if (oper == Upgrade || isRepair) QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.WORKSHOP_DIALOG_CLICK_LEVEL_UP_BTN, id, isRepair);
    }

    private static void RaiseHouse(WarItemInfo house)
    {
        DFGameMgr.Instance.DFHouseID = house.Lv = Math.Min(house.Lv, HighestHouseLevel);
        var row = DFGameMgr.Instance.GetCurrentSafeInfo()!;
        if (row.house == HouseWithFirstCannon && DefendConfig.Instance.GetSafeZoneInfo(house.Lv - 1)?.house != row.house)
            DFServerDataMgr.Instance.BuildCannonReq(platformId: 1, weaponId: 0, isFree: true);

        foreach (var cost in row.makeId) PlayerVoHanlder.SubOwnItem(cost.id, cost.count);
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.HouseUpgrade, house.Lv);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SAFE_HOUSE_UPGRADE);
    }
}
