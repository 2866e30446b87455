using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>
/// Chooses the next building and the time to go home. The map shows all buildings with names and skulls, also under the fog.
/// </summary>
public static class Living
{
    /// <summary>What the hero needs for the airport fight: medicine, and the damage that his hand weapons and guns can do.</summary>
    public const int MedicineForRunway = 1000, BlowsForRunway = 5000, ShotsForRunway = 1500;

    /// <summary>The damage left in the carried weapons from which on dangerous buildings are visited.</summary>
    private const int WellArmed = 6000;

    private const int StepsForOldGround = 15;
    private const int StaminaForBuilding = 70, HoursInBuilding = 4;
    private const int Nightfall = 20, Dawn = 5;
    private const float Hurt = 0.45f, Laden = 0.9f;

    public static bool IsHurt => Vitals.currentBlood < Hurt * Vitals.maxBlood;

    private static bool IsFitForRunway => Eating.Store(Goods.AllOwned, Eating.Health) >= MedicineForRunway
        && Needs.BlowsLeft(Goods.AllOwned) >= BlowsForRunway && Needs.ShotsLeft(Goods.AllOwned) >= ShotsForRunway;

    /// <summary>Searches one building after the other, the near and safe ones first.</summary>
    public static void Scavenge(this Bot bot, Func<bool> until)
    {
        while (!until())
        {
            bot.TravelTo(bot.NextBuilding() ?? throw bot.Stuck("He has been everywhere"));
            bot.ClearBuilding(until);
            if (until()) return;
            bot.Searched.Add(Map.CurrentEnterBuildVo!.Tile);
            bot.MeetEverybody();
        }
    }

    /// <summary>Plays day after day, until the hero has the five parts and is ready for the airport fight.</summary>
    public static void LiveInTheCity(this Bot bot)
    {
        for (var (hasFled, isReady) = (false, false); !isReady;)
        {
            hasFled = Dodging.HasFled(() =>
            {
                if (hasFled || bot.IsReadyToLeave() || bot.LongsForHome()) bot.GoHome();
                isReady = bot.IsReadyToLeave();
                if (!isReady)
                    bot.Visit(bot.NextBuilding()
                        ?? throw bot.Stuck($"He has been everywhere, and lacks {string.Join(", ", GameLogicUtils.MissingParts)}"));
            });
        }
    }

    public static bool HasTrader(BuildingVo building) => KindOf(building).buildingType == BUILDING_TYPE.NPC_BUILDING;

    private static MetaSceneGenerateBuildingInfo KindOf(BuildingVo building) =>
        MetaSceneGenerate.instance.GetBuildingInfoByID(building.metaBuildingType);

    private static bool IsHouse(BuildingVo building) => KindOf(building).buildingType == BUILDING_TYPE.SAFE_HOUSE;

    private static bool IsReadyToLeave(this Bot bot) => Parts.HasAll && (IsFitForRunway || bot.NextBuilding() == null);

    private static void Visit(this Bot bot, BuildingVo building)
    {
        bot.TravelTo(building);
        bot.ClearBuilding();
        bot.DoBusiness();
        bot.Searched.Add(building.Tile);
    }

    private static BuildingVo? NextBuilding(this Bot bot) => Map.allBuildingVoList
        .Where(building => building.metaBuildingType != BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID && !IsHouse(building))
        .Where(building => !building.isAlreadyGenerate || !bot.Searched.Contains(building.Tile) || Parts.CanBeSwappedIn(building))
        .MinBy(building => Travelling.StepsTo(building) + bot.Reluctance(building));

    /// <summary>
    /// The cost of visiting a building, in steps: its distance, and more for danger. With good weapons, danger counts less.
    /// </summary>
    private static int Reluctance(this Bot bot, BuildingVo building)
    {
        if (Parts.CanBeSwappedIn(building)) return 0;
        var steps = Needs.BlowsLeft(Bag) + Needs.ShotsLeft(Bag) >= WellArmed ? bot.Habits.StepsForDanger / 2 : bot.Habits.StepsForDanger;
        return steps * KindOf(building).level + (bot.Searched.Contains(building.Tile) && !Parts.HasAll ? StepsForOldGround : 0);
    }

    private static bool LongsForHome(this Bot bot)
    {
        if (Eating.Store(Bag, Eating.Food) == 0 && Eating.Store(Run.storageBox.itemVoList, Eating.Food) > 0) return true;
        if (Providing.HasBed && IsHurt) return true;
        if (!Providing.HasBed || Providing.WideAwakeFor > WalkPrice.For(Travelling.StepsTo(bot.NearestHome())).Seconds) return false;

        var walk = WalkPrice.For(bot.NextBuilding() is { } next ? Travelling.StepsTo(next) : 0);
        var hour = (Run.date.hour + walk.Hours + HoursInBuilding) % 24;
        return hour is > Nightfall or < Dawn || Vitals.currentEnergy < walk.Energy + StaminaForBuilding
            || Survivor.GetBagItemTotalWeight() > Laden * Vitals.maxWeight;
    }

    /// <summary>The safe house with the shortest way.</summary>
    private static BuildingVo NearestHome(this Bot bot)
    {
        if (!bot.Habits.MovesHouse) return Map.SafeHouse!;
        var next = bot.IsReadyToLeave() ? Flying.Airport : bot.NextBuilding() ?? Map.SafeHouse!;
        return Map.allBuildingVoList.Where(IsHouse)
            .Where(house => !Map.bossList.Exists(boss => boss.IsLivingBoss && boss.Tile == house.Tile))
            .MinBy(house => Travelling.StepsTo(house) + BigMapPathFindEngine.Between(house.Tile, next.Tile).Steps)!;
    }

    private static void GoHome(this Bot bot)
    {
        var house = bot.NearestHome();
        bot.TravelTo(house);
        if (!house.isSetAsSafeHouse) bot.MoveIn();
        bot.KeepHouse();
        if (!bot.HasBeatenBoss && !Enemies.Any()) return;
        bot.ClearBuilding();
        bot.Pack();
    }
}
