using Pb;

namespace KeepTheLamp;

/// <summary>The cannons as the server knows them, and the orders to build, improve or replace one.</summary>
public sealed class DFServerDataMgr : Singleton<DFServerDataMgr>
{
    public const int Build = 1, Upgrade = 2, Replace = 3;

    private const int MostPlatforms = 10;

    private readonly Dictionary<int, CannonInfo> cannons = [];

    /// <returns>The id of the cannon; empty for an empty platform.</returns>
    public string GetWeaponId(int platformId) => cannons.GetValueOrDefault(platformId)?.weaponID ?? "";

    public int GetWeaponLv(int platformId) => cannons.GetValueOrDefault(platformId)?.level ?? 0;

    /// <summary>Whether a cannon stands on a platform, or has stood there before.</summary>
    public bool CheckCannonIsUnlock(int platformId, string weaponID) => Known(platformId, weaponID) != null;

    public int GetCannonLvHistoryByIndex(int platformId, string weaponID) => Known(platformId, weaponID)?.level ?? 0;

    /// <summary>How often the present cannons have been improved, all together.</summary>
    public int GetUpgradeTime() => cannons.Values.Sum(cannon => Math.Max(0, cannon.level - 1));

    public IdCount[] PriceToPut(int platformId, AmmunitionInfo cannon) =>
        cannon.PriceToPut(isPlatformTaken: GetWeaponId(platformId) != "", hasStoodThere: CheckCannonIsUnlock(platformId, cannon.ID));

    /// <param name="weaponId">The row of the cannon, from 0 on.</param>
    public void BuildCannonReq(int platformId, int weaponId, bool isFree)
    {
        var cannon = DefendConfig.Instance.ammunition[weaponId];
        var built = new BatteryInfo { Id = platformId, Weaponid = cannon.ID, Lv = 1 };
        var order = new RpgOperBatteryRequest { Oper = Build, Info = built, Weaponid = cannon.ID, Lv = 1 };
        if (isFree) Order(order, price: [], IfLost.AskUntilAnswered);
        else Order(order, PriceToPut(platformId, cannon));
    }

    public void CannonUpgradeReq(int platformId)
    {
        var standing = Standing(platformId);
        if (DefendConfig.Instance.GetAmmunitionInfoByID(standing.Weaponid) is { } cannon)
            Order(new() { Oper = Upgrade, Info = standing, Lv = 1 }, cannon.PriceToUpgrade(standing.Lv));
    }

    /// <param name="weaponId">The row of the cannon, from 0 on.</param>
    public void CannonReplaceReq(int platformId, int weaponId)
    {
        var cannon = DefendConfig.Instance.ammunition[weaponId];
        var level = Math.Max(1, GetCannonLvHistoryByIndex(platformId, cannon.ID));
        Order(new() { Oper = Replace, Info = Standing(platformId), Weaponid = cannon.ID, Lv = level }, PriceToPut(platformId, cannon));
    }

    public void SetAllCannonData(RpgBatteryResponse data)
    {
        cannons.Clear();
        foreach (var told in data.Info) cannons.TryAdd(told.Id, new CannonInfo(told));
        for (var index = 1; index <= MostPlatforms; index++) DelegateMgr.Instance.onCannonInfoUpdate.Send(index);
    }

    private static bool IsKeptByServer(IdCount cost) => MetaItemConfig.instance.CheckIsPrestgeItem(cost.id);

    private BatteryInfo Standing(int platformId) =>
        new() { Id = platformId, Weaponid = GetWeaponId(platformId), Lv = Math.Max(1, GetWeaponLv(platformId)) };

    private CannonWeaponInfo? Known(int platformId, string weaponID)
    {
        if (!cannons.TryGetValue(platformId, out var platform)) return null;

        return platform.weaponID == weaponID
            ? new(weaponID, platform.level)
            : Array.Find(platform.historyInfo, one => one.weaponID == weaponID);
    }

    private void Order(RpgOperBatteryRequest request, IdCount[] price, IfLost ifLost = IfLost.TellPlayer)
    {
        request.Costlist.AddRange(price.Where(IsKeptByServer).Select(cost => new PrestigeItem { Id = cost.id, Count = (uint)cost.count }));
        ServerDataMgr.Instance.OnRpgOperBatteryRequest(request, told => OnCannonOperRet(told, price), ifLost);
    }

    private void OnCannonOperRet(BatteryInfo serverData, IdCount[] price)
    {
        foreach (var cost in price.Where(cost => !IsKeptByServer(cost))) PlayerVoHanlder.SubOwnItem(cost.id, cost.count);
        cannons[serverData.Id] = new CannonInfo(serverData);
        DelegateMgr.Instance.onCannonInfoUpdate.Send(serverData.Id);
    }
}
