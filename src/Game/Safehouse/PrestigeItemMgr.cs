using Pb;

namespace KeepTheLamp;

/// <summary>What the server knows about the player's house: its level, its workshops, and the goods that only it hands out.</summary>
public sealed class PrestigeItemMgr : Singleton<PrestigeItemMgr>
{
    /// <summary>By the number that the server has for them.</summary>
    private static readonly Dictionary<int, string> WorkShopServerCodeToID = new()
    {
        [1] = MetaWorkshopConfig.WORKSHOP_TYPE_BED,
        [2] = MetaWorkshopConfig.WORKSHOP_TYPE_FOOD,
        [3] = MetaWorkshopConfig.WORKSHOP_TYPE_TOOL,
        [4] = GameConst.SaveHouseName,
    };

    private readonly Dictionary<string, WarItemInfo> workShopLv = [];
    private readonly Dictionary<string, int> PrestigeBag = [];
    private readonly Dictionary<string, int> PrestigeBuyTime = [];

    public IReadOnlyList<string> SpecialItemsID { get; } = ["Item4111", "Item4112", "GD001", "GD002"];

    public Dictionary<int, SpecialItemInfo> SpecialItemDataDic { get; } = [];

    public bool CheckIsSpecialItem(string ID) => SpecialItemsID.Contains(ID);

    public int GetPrestigeItemNum(string itemId) => PrestigeBag.GetValueOrDefault(itemId);

    public int CheckBuyTime(string itemId) => PrestigeBuyTime.GetValueOrDefault(itemId);

    /// <summary>The level that was built, broken or not.</summary>
    public int GetServerWorkShopLv(string workShopId) =>
        workShopLv.TryGetValue(workShopId, out var workshop) ? workshop.Lv : workShopId == GameConst.SaveHouseName ? 1 : 0;

    public void OnSpecailItemDataRet(IEnumerable<SpecialItemInfo> itemsList)
    {
        SpecialItemDataDic.Clear();
        foreach (var item in itemsList) SpecialItemDataDic.TryAdd(item.onlyID, item);
        PlayerVoHanlder.SyncSpecailItem();
    }

    public void SyncPrestigeItem(IEnumerable<PrestigeItemInfo> itemList, bool addToBag)
    {
        Log.Info("Sync prestige items");
        PrestigeBag.Clear();
        PrestigeBuyTime.Clear();
        foreach (var item in itemList)
        {
            PrestigeBag.TryAdd(item.Id, (int)item.Count);
            PrestigeBuyTime.TryAdd(item.Id, (int)item.Buytimes);
        }
        PlayerVoHanlder.SyncPrestigeItemCount(addToBag);
        DelegateMgr.Instance.onBuyPrestigeItem?.Invoke();
    }

    public void OnWorkShopDataRet(IEnumerable<WarItemInfo> WorkShopList)
    {
        workShopLv.Clear();
        foreach (var workshop in WorkShopList)
        {
            if (WorkShopServerCodeToID.TryGetValue(workshop.Id, out var id)) workShopLv.TryAdd(id, workshop);
        }
        if (workShopLv.TryGetValue(GameConst.SaveHouseName, out var house)) house.Lv = Math.Min(house.Lv, DefendConfig.Instance.safezone.Length);

        foreach (var id in WorkShopServerCodeToID.Values.Where(id => id != GameConst.SaveHouseName))
        {
            var isWhole = workShopLv.TryGetValue(id, out var workshop) && workshop.Broken == 0;
            VoManger.instance.gameVo.SetWorkshopLevelByType(id, isWhole ? workshop!.Lv : 0);
        }
        DFGameMgr.Instance.DFHouseID = GetServerWorkShopLv(GameConst.SaveHouseName);
    }
}
