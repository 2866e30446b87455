using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>The five parts that open the airport.</summary>
public static class Parts
{
    private const int DaysWalk = 7;

    /// <summary>Who swaps one, by where she lives.</summary>
    private static readonly Dictionary<string, string> swappedIn = new() { ["Hospital"] = "MissionItem01", ["Theatre"] = "MissionItem12" };

    public static bool HasAll => GameLogicUtils.IsCanEnterFinalScene();

    public static int Found => GlobalConfig.FINAL_MISSION_IDS.Count(Run.IsHaveTalkHistory);

    /// <summary>How many of this he must keep to pay for one.</summary>
    public static int Reserved(string item) =>
        swappedIn.Values.Select(Lacking).Sum(part => part?.tradeItemID == item ? part.tradeItemNum : 0);

    /// <summary>He has enough of it, and has been asked for it or is about to be.</summary>
    public static bool IsDue(string item) => Map.allBuildingVoList.Exists(building =>
        OfferIn(building) is { } part && part.tradeItemID == item && Goods.Owned(item) >= part.tradeItemNum
        && (building.isAlreadyGenerate || Travelling.StepsTo(building) <= DaysWalk));

    public static bool CanBeSwappedIn(BuildingVo building) =>
        OfferIn(building) is { } part && Goods.InBag(part.tradeItemID) >= part.tradeItemNum;

    private static MetaMissionItem? OfferIn(BuildingVo building) =>
        swappedIn.TryGetValue(building.metaBuildingType, out var id) ? Lacking(id) : null;

    private static MetaMissionItem? Lacking(string id) =>
        Run.IsHaveTalkHistory(id) ? null : MetaMissionItemConfig.instance.GetMissionItem(id);
}
