/*
 * Builds whole places with the game's own generators and measures what stands in them: covers,
 * lifts, doors, paths and zombies. A test starts a run, changes tables or the game mode if it
 * needs to, and then enters a place or calls a generator directly. The tables are changed first
 * because building reads them. Results come from the scene through SceneObject.FindAll and from
 * the records in Building, which are compared with the tables the place was built from.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class GeneratorTests : LoggedInTest
{
    /// <summary>
    /// Looked up again at each use, so it follows the hero into whichever building was entered
    /// last.
    /// </summary>
    private static BuildingVo Building => Current.Building!;

    // The bench "buildings" does this with many seeds.
    [Test]
    public void In_every_kind_of_building_everything_can_be_reached()
    {
        game.NewRun();
        // The position of a kind in the list is its seed, so the third kind is built with seed 2.
        // The query is lazy: nothing is built before ToList below, and the faults of one building
        // are collected before the next one takes its place.
        var faults = BuildingSurvey.Kinds.SelectMany((kind, seed) =>
            BuildingSurvey.FindFaults(game.EnterBuilding(kind, seed)).Select(fault => $"{kind}, seed {seed}: {fault}"));

        Assert.That(faults.ToList(), Is.Empty);
    }

    [Test]
    public void The_survey_notices_a_chest_in_a_door_and_a_floor_without_lift()
    {
        // Two faults are planted in a finished building, because an empty list of faults means
        // something only if the survey can fill it.
        game.NewRun().EnterBuilding("Apartment_1");
        SceneObject.FindAll<SceneChestBox>()[0].Transform.Position = SceneMgr.Instance.StartPos;
        SceneObject.FindAll<SceneLift>().Find(lift => lift.CurrentFloor == 0)!.SceneObject.Destroy();

        Assert.That(BuildingSurvey.FindFaults(game), Has.Some.Contains("in a wall or a door").And.Some.Contains("doesn't go to floor 1"));
    }

    [Test]
    public void Every_place_of_the_story_is_built_without_gaps()
    {
        game.NewRun();
        // The scene holds no more than the root and the hero's starting point, so the covers and
        // lifts counted below come from the generator.
        TestGame.StandIn("Scenes/Stage", """
            <Scene><Use template="Prefab/Scene/SceneRoot"><SceneInit sceneRootTrans="." playerStartPos="PlayerStart"/></Use></Scene>
            """);
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        for (var index = 0; index < DungeonConfig.Instance.checkpoint.Length; index++)
        {
            // The index decides which stage is returned on the next line, and it has to be set
            // before the scene is entered.
            CombatMgr.Instance.SelectMapIndex = index;
            var stage = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
            game.Enter("Stage");

            // Adds up the widths of the covers on all floors. A stage 6 tiles wide with 3 floors
            // must give 18 room widths; a gap makes the sum smaller and an overlap makes it
            // larger.
            var covered = SceneObject.FindAll<SceneBlackCover>().Sum(cover => cover.GetComponent<Collider>()!.Bounds.Size.X);
            Assert.That(covered, Is.EqualTo(Building.tileXNum * stage.floor * GlobalConfig.SCENE_ROOM_WIDTH).Within(0.1), stage.ID);
            // There is one lift for each floor, but none where there is nowhere to ride to.
            Assert.That(SceneObject.FindAll<SceneLift>(), Has.Count.EqualTo(stage.floor > 1 ? stage.floor : 0), stage.ID);
            Assert.That(Tools.Instance.GetPlayer()!.Position.Y - SceneMgr.Instance.StartPos.Y, Is.EqualTo(0.1f).Within(0.05), stage.ID);
        }
    }

    [Test]
    public void On_a_defence_night_the_house_brings_its_lifts_doors_and_paths()
    {
        game.NewRun().EnterEmptyRoom();
        // FindIndex counts from 0 and DFHouseID from 1.
        DFGameMgr.Instance.DFHouseID = 1 + Array.FindIndex(DefendConfig.Instance.safezone, house => house.house == 2);
        // Four paths, each with a start that has no position of its own and an end at x = n.
        var paths = string
            .Concat(Enumerable.Range(1, 4).Select(n => $"""<Object name="StartPos{n}"/><Object name="EndPos{n}" position="{n},0"/>"""));
        TestGame.StandIn("Prefab/Rooms/Safehouse/Safehouse_2", $"""
            <Object name="Safehouse_2"><SceneActiveCreateStuffBasic/>
              <Object name="PatrolRange">{paths}</Object>
              <Object name="CommonDeco">
                <Use template="Prefab/Rooms/Common/DoorLeft"/>
                <Use template="Prefab/Rooms/Common/Lift" name="Below" tag="Stair"/>
                <Use template="Prefab/Rooms/Common/Lift" name="Above" tag="Stair" position="3.73,6.63"/>
              </Object>
            </Object>
            """);
        var hero = Tools.Instance.GetPlayer()!;
        // The room is entered before the mode changes, so the defence building comes from the
        // direct call below.
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;

        SceneGeneratorFacade.instance.GenerateDFBuilding();
        game.Find<SceneLift>("Below").Interactive(hero.SceneObject);

        Assert.That(hero.Position.Y - SceneMgr.Instance.StartPos.Y, Is.EqualTo(GlobalConfig.SCENE_ROOM_HEIGHT + 0.1f).Within(0.01));
        // Single also fails if the door was recorded twice or not at all.
        var door = Building.allActiveCreateStuffList.OfType<DoorStuffVo>().Single();
        Assert.That(door.blood, Is.EqualTo(DFGameMgr.Instance.GetCurrentSafeInfo()!.Door_HP));
        // Starts and ends alternate, so path 4 has its start at index 6 and its end at index 7.
        // That end was placed at x = 4, hence the difference.
        Assert.That(DFGameMgr.Instance.PatrolRange[7].X - DFGameMgr.Instance.PatrolRange[6].X, Is.EqualTo(4));
    }

    [Test]
    public void A_floor_that_is_longer_than_any_pattern_is_filled_all_the_same()
    {
        const int tiles = 21;
        game.NewRun();
        // All layouts get the same key, so it doesn't matter which one is picked: 21 tiles wide
        // with one floor.
        MetaSceneGenerate.instance.GetBuildingInfoByID("Diner_1").buildingTemplateList.ToList()
            .ForEach(layout => layout.key = $"R_{tiles}_1");

        game.EnterBuilding("Diner_1");

        Assert.That(SceneObject.FindAll<SceneBlackCover>().Sum(cover => cover.GetComponent<Collider>()!.Bounds.Size.X),
            Is.EqualTo(tiles * GlobalConfig.SCENE_ROOM_WIDTH));
    }

    /// <summary>
    /// Zombies are bought as long as something is left: with 5 to spend and a price of 2 the rest
    /// goes 3, 1, -1, which makes three. A price of 0 would never use up the budget, so it must
    /// bring nobody.
    /// </summary>
    [TestCase(5, 2, ExpectedResult = 3, TestName = "The last zombie may cost more than is left")]
    [TestCase(0, 2, ExpectedResult = 0, TestName = "Without a budget nobody comes")]
    [TestCase(5, 0, ExpectedResult = 0, TestName = "Those who cost nothing don't come for ever")]
    public int The_dead_move_in(int budget, int price)
    {
        game.NewRun().EnterEmptyRoom();
        MetaActorConfig.instance.GetActorInfo(ActorIds.Neighbour)!.enemyValue = price;
        // The level marks the zombies of this row, and the count below goes by it.
        var row = new MetaSceneGenerateBuildingInfo { enemyIDList = [ActorIds.Neighbour], level = 2 };

        SceneGenZombieAndMissionItem.CreateZombie(row, budget, game.Find("ActorRoot").Transform, () => SceneMgr.Instance.StartPos);

        return SceneObject.FindAll<ZombieObjectHolder>().Count(zombie => zombie.RoomLevel == 2);
    }

    [Test]
    public void In_the_street_the_dead_stand_between_the_hero_and_the_way_out()
    {
        game.NewRun().EnterStreet();

        // The hero's position is used as the lower bound, so the way out has to lie to his right.
        var (hero, exit) = (Tools.Instance.GetPlayer()!.Position.X, SceneObject.FindAll<SceneExitSign>().Single().Transform.Position.X);
        var dead = SceneObject.FindAll<ZombieObjectHolder>();
        // Not.Empty is needed because All is also true of an empty list.
        Assert.That(dead.Select(zombie => zombie.Transform.Position.X), Is.Not.Empty.And.All.InRange(hero, exit));
    }
}
