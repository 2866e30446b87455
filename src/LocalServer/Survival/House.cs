/*
 * Keeps the levels of the house and its workshops and whether a workshop is broken. Change sorts a
 * request by its id and operation: upgrades go to RaiseHouse or RaiseWorkshop, and any other
 * operation on a workshop sets its broken mark. The two limit each other, as workshops can't
 * outgrow Size and the house can't grow until they have caught up with it. Upgrades are paid
 * through PrestigeItems before the level changes.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The safe house and its three workshops. What is built stays for the next run.</summary>
internal sealed class House : Topic
{
    private static readonly Dictionary<int, string> workshops = new()
    {
        [1] = MetaWorkshopConfig.WORKSHOP_TYPE_BED,
        [2] = MetaWorkshopConfig.WORKSHOP_TYPE_FOOD,
        [3] = MetaWorkshopConfig.WORKSHOP_TYPE_TOOL,
    };

    /// <summary>
    /// The house must be in here from the start, since Size reads its level without a check.
    /// </summary>
    public SortedDictionary<int, HousePart> parts = new() { [PrestigeItemMgr.HouseCode] = new HousePart { level = 1 } };

    /// <summary>Which of the four house pictures is shown. It also limits the level of the workshops.</summary>
    internal int Size => Rules(parts[PrestigeItemMgr.HouseCode].level)!.house;

    [Answers(GameConst.RpgWarItemRequest)]
    private RpgWarItemResponse Show(RpgWarItemRequest _) => new() { Info = { parts.Keys.Select(Info) } };

    [Answers(GameConst.RpgOperWarItemRequest)]
    private RpgOperWarItemResponse Change(RpgOperWarItemRequest request)
    {
        var id = request.Info?.Id ?? 0;
        // The level is there already: the first answer got lost, and the price has been paid.
        if (request.Oper == PrestigeItemMgr.Upgrade && request.Info?.Lv <= parts.GetValueOrDefault(id)?.level)
            throw new Refusal(ServerError.AlreadyOwned);

        if (id == PrestigeItemMgr.HouseCode && request.Oper == PrestigeItemMgr.Upgrade) RaiseHouse(request);
        else if (!workshops.TryGetValue(id, out var workshop)) throw new Refusal(ServerError.NotOwned);
        else if (request.Oper == PrestigeItemMgr.Upgrade) RaiseWorkshop(id, workshop);
        else Workshop(id).isBroken = request.Info!.Broken != 0;

        return new RpgOperWarItemResponse { Oper = request.Oper, Info = Info(id) };
    }

    private void RaiseHouse(RpgOperWarItemRequest request)
    {
        // A tester asks for any level without a price.
        if (Settings.Current.HasTesterCommands && request.Costlist.Count == 0 && Rules(request.Info.Lv) != null)
        {
            // The level is known to have a row in the table, which Size relies on afterwards.
            parts[PrestigeItemMgr.HouseCode].level = request.Info.Lv;
            return;
        }
        // At Size 2, workshops of levels 2, 2 and 1 still hold the house back. One that was never
        // built counts as level 0.
        if (workshops.Keys.Any(id => Workshop(id).level < Size)) throw new Refusal(ServerError.HouseTooSmall);
        if (workshops.Keys.Any(id => Workshop(id).isBroken)) throw new Refusal(ServerError.StillBroken);

        var next = Rules(parts[PrestigeItemMgr.HouseCode].level + 1) ?? throw new Refusal(ServerError.HighestLevel);
        // Pay throws when an item is short, so the level below is raised only after a full
        // payment.
        The<PrestigeItems>().Pay(next.makeId.Select(cost => (cost.id, cost.count)));
        parts[PrestigeItemMgr.HouseCode].level++;
    }

    private void RaiseWorkshop(int id, string kind)
    {
        var level = Workshop(id).level;
        // At Size 2 a workshop may go from 1 to 2, but needs a larger house for 3.
        if (level >= Size) throw new Refusal(ServerError.HouseTooSmall);

        if (level >= MetaWorkshopConfig.instance.GetWorkshopMaxLevel(kind)) throw new Refusal(ServerError.HighestLevel);

        var next = MetaWorkshopConfig.instance.GetWorkshopLevelInfo(kind, level + 1)!;
        The<PrestigeItems>().Pay(next.itemCost.Select(cost => (cost.metaID, cost.num)));
        Workshop(id).level++;
    }

    /// <summary>
    /// Adds a missing workshop at level 0 and returns the stored object, so that callers can change
    /// it directly. From then on Show lists it as well.
    /// </summary>
    private HousePart Workshop(int id)
    {
        if (!parts.TryGetValue(id, out var part)) parts[id] = part = new HousePart();
        return part;
    }

    private WarItemInfo Info(int id) => new() { Id = id, Lv = parts[id].level, Broken = parts[id].isBroken ? 1 : 0 };

    private static SafeZoneInfo? Rules(int level) => DefendConfig.Instance.GetSafeZoneInfo(level);
}

internal sealed class HousePart
{
    public int level;
    public bool isBroken;
}
