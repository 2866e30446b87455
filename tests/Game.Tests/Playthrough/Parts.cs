using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The five parts for the airport. The bot learns by talking which person swaps a part, and for what.</summary>
public static class Parts
{
    /// <summary>For each building with such a person: her first talk, and the part that she offers.</summary>
    private static readonly Dictionary<string, (string Talk, string Part)> swaps = new()
    {
        ["Hospital"] = ("Dialogue031", Goods.RunwayKey),
        ["Theatre"] = ("Dialogue030", Goods.Windsock),
    };

    public static bool HasAll => GameLogicUtils.IsCanEnterFinalScene();

    public static int Found => GlobalConfig.FINAL_MISSION_IDS.Count(Run.IsHaveTalkHistory);

    /// <summary>Whether nearly all parts are found, and the bot should save things for the airport fight.</summary>
    public static bool IsEndInSight => Found >= GlobalConfig.FINAL_MISSION_IDS.Count() - 1;

    private static IEnumerable<MetaMissionItem> Offers => swaps.Keys.Select(OfferIn).OfType<MetaMissionItem>();

    /// <summary>How many of an item have to be kept to pay for a part.</summary>
    public static int Reserved(string item) => Offers.Sum(part => part.tradeItemID == item ? part.tradeItemNum : 0);

    /// <summary>Whether a person wants this item, and there is enough of it.</summary>
    public static bool IsDue(string item) => Reserved(item) is > 0 and var price && Goods.Owned(item) >= price;

    public static bool CanBeSwappedIn(BuildingVo building) =>
        OfferIn(building.metaBuildingType) is { } part && Goods.InBag(part.tradeItemID) >= part.tradeItemNum;

    private static MetaMissionItem? OfferIn(string building) =>
        swaps.TryGetValue(building, out var swap) && Run.IsHaveTalkHistory(swap.Talk) && !Run.IsHaveTalkHistory(swap.Part)
            ? MetaMissionItemConfig.instance.GetMissionItem(swap.Part)
            : null;
}
