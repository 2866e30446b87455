/*
 * Checks that a place built again from its records looks as it did when the player left. The tests
 * note Describe, the visible state, and CountRecords, the number of stored records, then leave,
 * come back and compare both. SearchHalf first brings a building into a mixed state, and Leave
 * takes one of four ways out of it. Building and Hero are looked up anew at each use, so they mean
 * the current scene and not the one noted earlier.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class ComingBackTests : LoggedInTest
{
    private static BuildingVo Building => Current.Building!;

    private static SceneObject Hero => Tools.Instance.GetPlayer()!.SceneObject;

    public enum WayOut { Exit, ExitAndRestart, StraightHome, WindowClosedIndoors }

    private sealed record Seen(string What, Vector2 Place);

    [Test]
    public void A_half_searched_building_stays_as_it_was_left([Values] WayOut way)
    {
        game.NewRun().OnDay(13).EnterBuilding("CarPark_2", seed: 3);
        SearchHalf();
        // The place is kept as plain coordinates, because the way out may restart the game; the
        // building is then found again on the map.
        var (before, place, records) = (Describe(), (Building.x, Building.y), CountRecords());

        Leave(way);
        game.Enter(Current.Map.GetBuildingVoAt(place.x, place.y)!).Step();

        Assert.That(Describe(), Is.EquivalentTo(before).Using<Seen, Seen>(AreAlike));
        // A record stored twice need not show in the scene, since a doubled door is passed over
        // when it is built. The count catches it.
        Assert.That(CountRecords(), Is.EqualTo(records));
        // About half of the building was searched, and the rate has to agree with that after the
        // return.
        Assert.That(Building.discoveredRate, Is.InRange(40, 60));
    }

    [Test]
    public void The_doors_at_home_find_their_records_again()
    {
        game.NewRun().EnterSafeHouse();
        SceneObject.FindAll<SceneDoorStuff>()[0].Interactive(Hero);
        var (before, records) = (Describe(), CountRecords());

        game.Enter(GlobalConfig.SCENE_MAP).EnterSafeHouse();

        Assert.That(Describe(), Is.EquivalentTo(before).Using<Seen, Seen>(AreAlike));
        Assert.That(CountRecords(), Is.EqualTo(records));
    }

    [Test]
    public void A_doubled_door_and_a_lost_template_are_passed_over_and_kept()
    {
        game.NewRun().EnterBuilding("Grocery_1");
        var (doors, records) = (SceneObject.FindAll<SceneDoorStuff>().Count, Building.allActiveCreateStuffList);
        var door = records.OfType<DoorStuffVo>().First();
        // A second record of the same door, only 0.05 away. It must not become a second door.
        records.Add(
            new DoorStuffVo { prefabID = door.prefabID, posV3 = door.posV3 + new Vector3(0.05f, 0, 0), localScaleV3 = Vector3.One });
        // Put first in the list, so that the doors only appear if building goes on after the
        // template that can't be found.
        records.Insert(0, new BuildingStuffVoBasic { prefabID = "Gazebo" });
        var count = records.Count;

        LogWatch.Expect("Gazebo");
        game.Enter(Building);

        // The number of doors is the one from before, but the number of records includes the two
        // added ones: what can't be used is skipped, not deleted.
        Assert.That((SceneObject.FindAll<SceneDoorStuff>().Count, records.Count), Is.EqualTo((doors, count)));
    }

    private static int CountRecords() => Building.allActiveCreateStuffList.Count + Building.allPassiveCreateStuffList.Count;

    /// <summary>Everything that can be seen or found in the scene, with its place.</summary>
    private static List<Seen> Describe() =>
    [
        .. SceneObject.FindAll<Component>().Select(thing => (thing, State: thing switch
            {
                SceneDoorStuff door => $"open {door.IsOpen}, broken {door.IsBroken}, in the way {door.GetComponent<Collider>()!.enabled}",
                SceneChestBox chest => Contents(chest.UID),
                SceneZombieDiedChest body => Contents(body.GetUID()!),
                ActiveSceneMissionItem item => item.metaID,
                ZombieObjectHolder zombie => $"blood {zombie.vo!.blood}, blow {zombie.GetAttackValue()}",
                GameLightImg lamp => lamp.GetComponent<Sprite>()!.image!.Name,
                SceneLift lift => $"floor {lift.CurrentFloor}",
                SceneActiveCreateStuffBasic or ScenePassiveCreateStuffBasic => "",
                _ => null,
            }))
            .Where(seen => seen.State != null)
            .Select(seen => new Seen($"{seen.thing.SceneObject.Name} {seen.State}", seen.thing.Transform.Position)),
    ];

    /// <summary>
    /// The texts must match exactly, while places may differ by less than 0.05: a lamp that comes
    /// back 0.01 away is the same, one at 0.1 isn't.
    /// </summary>
    private static bool AreAlike(Seen one, Seen other) => one.What == other.What && Vector2.Distance(one.Place, other.Place) < 0.05f;

    /// <summary>
    /// Reads the stored record and not an open window. The order of the items is part of the text,
    /// so it has to survive too.
    /// </summary>
    private static string Contents(string uid) =>
        string.Join(" ", Building.GetStuffVoByUID<ChestVo>(uid)!.itemVoList.Select(item => $"{item.num} {item.metaID}"));

    private void Leave(WayOut way)
    {
        if (way == WayOut.StraightHome)
        {
            Tools.Instance.EnterSafeHouse();
            // Waiting for the loading scene first keeps the next wait from being met by the scene
            // that he is just leaving.
            game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_LOADING);
            game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAIN);
        }
        if (way is WayOut.Exit or WayOut.ExitAndRestart)
        {
            SceneObject.FindAll<SceneExitSign>()[0].Interactive(Hero);
            game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAP);
        }
        // With WindowClosedIndoors this is the only step, so the game closes inside the building;
        // with ExitAndRestart it closes on the map.
        if (way is WayOut.ExitAndRestart or WayOut.WindowClosedIndoors) game.CloseAndContinue();
    }

    private void SearchHalf()
    {
        var (doors, dead) = (SceneObject.FindAll<SceneDoorStuff>(), SceneObject.FindAll<ZombieObjectHolder>());
        // Leaves doors in different states: of ten, numbers 5 to 7 are used, the last two and most
        // of the first half stay untouched, and number 0 takes a heavy blow.
        foreach (var door in doors.Skip(doors.Count / 2).SkipLast(2)) door.Interactive(Hero);
        doors[0].OnReceiveHitInfo(new HitInfoData { attackValue = 500 });
        foreach (var light in SceneObject.FindAll<SceneLightSwith>()) light.Interactive(Hero);
        foreach (var zombie in dead.Take(dead.Count / 2))
            zombie.OnReceiveHitInfo(new HitInfoData { attackValue = HitInfoData.ScriptedKill });
        // The last one isn't among those killed, as only the first half is taken. Its blood and
        // place are both changed, so that each has to be kept.
        dead[^1].vo!.blood -= 3;
        dead[^1].Transform.Position += new Vector2(0.5f, 0);
        ActiveSceneMissionItem.Drop(GlobalConfig.FINAL_MISSION_IDS[0], Hero.Transform.Position);
        game.Step(2);

        var chests = Building.allPassiveCreateStuffList.OfType<ChestVo>().ToList();
        foreach (var chest in chests.Take(chests.Count / 2)) chest.itemVoList.Clear();
        // The chests were emptied in their records directly, so the game is told as if a chest
        // window had been closed.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CHEST_DIALOG_CLOSE);
        game.Step(1);
    }
}
