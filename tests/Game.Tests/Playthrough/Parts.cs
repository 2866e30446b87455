using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The five parts that open the airport. Who swaps one, and for what, he learns by talking to her.</summary>
public static class Parts
{
    /// <summary>By where she lives: her first talk, and the part that she offers.</summary>
    private static readonly Dictionary<string, (string Talk, string Part)> swaps = new()
    {
        ["Hospital"] = ("Dialogue031", "MissionItem01"),
        ["Theatre"] = ("Dialogue030", "MissionItem12"),
    };

    public static bool HasAll => GameLogicUtils.IsCanEnterFinalScene();

    public static int Found => GlobalConfig.FINAL_MISSION_IDS.Count(Run.IsHaveTalkHistory);

    /// <summary>Time to put something by for the runway.</summary>
    public static bool IsEndInSight => Found >= GlobalConfig.FINAL_MISSION_IDS.Count() - 1;

    private static IEnumerable<MetaMissionItem> Offers => swaps.Keys.Select(OfferIn).OfType<MetaMissionItem>();

    /// <summary>How many of this he must keep to pay for one.</summary>
    public static int Reserved(string item) => Offers.Sum(part => part.tradeItemID == item ? part.tradeItemNum : 0);

    /// <summary>He has been asked for it, and has enough.</summary>
    public static bool IsDue(string item) => Reserved(item) is > 0 and var price && Goods.Owned(item) >= price;

    public static bool CanBeSwappedIn(BuildingVo building) =>
        OfferIn(building.metaBuildingType) is { } part && Goods.InBag(part.tradeItemID) >= part.tradeItemNum;

    private static MetaMissionItem? OfferIn(string building) =>
        swaps.TryGetValue(building, out var swap) && Run.IsHaveTalkHistory(swap.Talk) && !Run.IsHaveTalkHistory(swap.Part)
            ? MetaMissionItemConfig.instance.GetMissionItem(swap.Part)
            : null;
}
