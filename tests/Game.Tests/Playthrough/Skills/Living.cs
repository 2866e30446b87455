using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>What to do next.</summary>
public static class Living
{
    /// <summary>A level of danger puts him off as much as so many steps.</summary>
    private const int StepsForDanger = 8;

    /// <summary>Clears one building after the other, the near and harmless ones first.</summary>
    public static void Scavenge(this Bot bot, Func<bool> until)
    {
        while (!until())
        {
            var next = Map.allBuildingVoList.Where(IsWorthAVisit)
                .MinBy(building => Travelling.StepsTo(building) + StepsForDanger * KindOf(building).level);
            bot.TravelTo(next ?? throw bot.Stuck("He has been everywhere"));
            bot.ClearBuilding(until);
            if (!until()) bot.MeetEverybody();
        }
    }

    public static bool HasTrader(BuildingVo building) => KindOf(building).buildingType == BUILDING_TYPE.NPC_BUILDING;

    private static MetaSceneGenerateBuildingInfo KindOf(BuildingVo building) =>
        MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType);

    private static bool IsWorthAVisit(BuildingVo building) =>
        building is { isAlreadyGenerate: false, metaBuildingType: not BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID }
        && KindOf(building).buildingType != BUILDING_TYPE.SAFE_HOUSE;
}
