/*
 * Checks the city map: its fog, its random layout, how far buildings are searched and when they
 * fill again. Some tests build a small MapVo or a single building by hand, others let
 * GenerateMapVoHelper lay out a city or use the one that WithGame provides. The layout is random,
 * so those tests compare proportions and rules, or seed Dice first.
 */
namespace KeepTheLamp.Tests.State.Map;

public sealed class MapTests : WithGame
{
    [Test]
    public void Fog_clears_once_and_never_beyond_the_edge()
    {
        Game.mapVo = new MapVo { maxTileX = 30, maxTileY = 20 };
        var told = Heard(NotifyConfig.BIG_MAP_FOG_VO_CHANGE, () =>
        {
            // Clearing around the corner reaches one tile each way, but the tiles at -1 lie off
            // the map, so four remain. The second call finds its tile clear already and sends no
            // second notice.
            Current.Map.MarkTileAroundNoForgOfWar(0, 0);
            Current.Map.MarkTileNoForgOfWar(0, 0);
        });

        Assert.That(Current.Map.noForgOfWarTileList, Is.EqualTo(new QBIntVector2[] { new(0, 0), new(0, 1), new(1, 0), new(1, 1) }));
        Assert.That(told, Is.EqualTo(1));
        Assert.That(Current.Map.isUnderGrayTile(2, 2), Is.True);
    }

    [Test]
    public void The_next_city_is_laid_out_anew()
    {
        var first = Sites();
        var next = Sites();

        // Two random layouts may share some sites by chance, so they only have to differ in more
        // than half.
        Assert.That(next.Intersect(first).Count(), Is.LessThan(first.Count / 2));

        static List<(string, int, int)> Sites() =>
            [.. new GenerateMapVoHelper().GenerateMapVo(GlobalConfig.BIG_MAP_GROUP_NUM_X, GlobalConfig.BIG_MAP_GROUP_NUM_Y)
                .allBuildingVoList.Select(building => (building.metaBuildingType, building.x, building.y))];
    }

    /// <summary>
    /// The rate is the emptied share in whole percent, cut and not rounded: 2 of 3 gives 66. With 2
    /// of 4 it would be 50, but the 75 reached before stays.
    /// </summary>
    [TestCase(4, 1, 0, ExpectedResult = 25)]
    [TestCase(3, 2, 0, ExpectedResult = 66)]
    [TestCase(4, 2, 75, ExpectedResult = 75, TestName = "What is known is never forgotten")]
    [TestCase(0, 0, 40, ExpectedResult = 40, TestName = "A building without chests stays as it is")]
    public int Searched(int chests, int emptied, int before)
    {
        var building = new BuildingVo { discoveredRate = before };
        for (var i = 0; i < chests; i++) building.AddPassiveCreateStuffVo(new ChestVo { isRemoved = i < emptied });
        building.CalculateDiscoveredRate();
        return building.discoveredRate;
    }

    [Test]
    public void A_defence_night_fills_emptied_buildings_again_but_none_with_a_mission()
    {
        // One building per reason: not fully searched, holding a mission item, searched and
        // generated, and searched but not generated. Only the third is reset.
        Game.mapVo = new MapVo
        {
            allBuildingVoList =
            [
                new BuildingVo { discoveredRate = 99 },
                new BuildingVo { discoveredRate = 100, dropMissionItemIDList = [Goods.RunwayKey] },
                new BuildingVo { discoveredRate = 100, isAlreadyGenerate = true },
                new BuildingVo { discoveredRate = 100 },
            ],
        };
        DFGameMgr.Instance.CheckPointIndex = 1;
        Current.Map.ResetBuildInNew();

        Assert.That(Current.Map.allBuildingVoList.Select(building => building.resetId), Is.EqualTo(new[] { "", "", "1", "" }));
        // With the flag gone its contents can be generated again, and its value factor rises from
        // 1 to 1.1.
        Assert.That(Current.Map.allBuildingVoList[2].isAlreadyGenerate, Is.False);
        Assert.That(Current.Map.allBuildingVoList.Select(building => building.GetUpItemValue()), Is.EqualTo(new[] { 1, 1, 1.1f, 1 }));
    }

    [Test]
    public void A_new_city_has_every_story_building_and_the_player_beside_his_house()
    {
        // The generator puts the safe house last in the list, and the player starts one tile to
        // its left, where the fog is clear.
        var home = Current.Map.allBuildingVoList[^1];
        Assert.That(home.isSetAsSafeHouse, Is.True);
        Assert.That((Current.Map.player.x, Current.Map.player.y), Is.EqualTo((home.x - 1, home.y)));
        Assert.That(Current.Map.isUnderGrayTile(Current.Map.player.x, Current.Map.player.y), Is.False);

        var kinds = Current.Map.allBuildingVoList.Select(building => building.metaBuildingType).ToList();
        // A subset, because the city may hold further kinds besides the required ones.
        Assert.That(MetaSceneGenerate.instance.GetNewMustShowBuildingList().Select(building => building.ID), Is.SubsetOf(kinds));
        Assert.That(Current.Map.allBuildingVoList.Select(building => (building.x, building.y)), Is.Unique);

        // Each mission item marked for random placing must be hidden exactly once; counting them
        // over the buildings finds both lost and doubled ones.
        var hidden = Current.Map.allBuildingVoList.Sum(building => building.dropMissionItemIDList.Count);
        Assert.That(hidden, Is.EqualTo(MetaMissionItemConfig.instance.itemList.Count(item => item.isRandomPlaceInMap != 0)));
    }

    [Test]
    public void Later_cities_have_lost_a_building_for_each_city_before()
    {
        Dice.Seed(1);
        var before = new GenerateMapVoHelper().GenerateMapVo(3, 2).allBuildingVoList.Count;
        // Three finished rounds, under the keys 0 to 2, should cost the next city three buildings.
        for (var city = 0; city < 3; city++) RoundMgr.Instance.FinishRoundInfo[city] = new RoundInfo();

        // The same seed again makes both layouts draw the same numbers, so the finished rounds
        // alone explain the difference.
        Dice.Seed(1);
        Assert.That(new GenerateMapVoHelper().GenerateMapVo(3, 2).allBuildingVoList, Has.Count.EqualTo(before - 3));
    }
}
