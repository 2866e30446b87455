/*
 * Plays whole visits by walking and pressing keys. Use brings the hero to a thing on his floor and
 * opens the closed doors in between, Search empties a chest on top of that, and WalkAndPress does
 * the walking for both. Zombies are removed where the building may have some, so that nothing
 * interrupts the way.
 */
namespace KeepTheLamp.Tests.Scene;

/// <summary>Visits to buildings, played with the keyboard only.</summary>
public sealed class VisitTests : LoggedInTest
{
    private static BuildingVo Building => Current.Building!;

    private static Transform Hero => Tools.Instance.GetPlayer()!;

    [Test]
    public void The_hero_goes_in_searches_both_floors_and_leaves()
    {
        game.NewRun().EnterBuilding("Grocery_1", seed: 2);
        game.RemoveZombies();
        // High enough that the hero can carry whatever he finds, since a chest that keeps
        // something would not vanish.
        Current.Vitals.SetMaxWeight(100_000);

        // With two floors the lift asks nothing, so the second ride brings the hero back to the
        // ground floor and the exit.
        for (var floor = 0; floor < 2; floor++)
        {
            foreach (var chest in OnThisFloor<SceneChestBox>()) Search(chest);
            Use(OnThisFloor<SceneLift>().Single());
        }
        Use(OnThisFloor<SceneExitSign>().First());

        Assert.That((Scenes.Current, Building.discoveredRate), Is.EqualTo((GlobalConfig.SCENE_MAP, 100)));
    }

    [Test]
    public void A_mission_item_is_picked_up_for_good()
    {
        var id = GlobalConfig.FINAL_MISSION_IDS[0];
        game.NewRun().EnterEmptyRoom();
        // Dropped by hand, so the item is the one record of the empty room, and none may be left
        // at the end.
        ActiveSceneMissionItem.Drop(id, Hero.Position + new Vector2(3, 0));

        Use(OnThisFloor<ActiveSceneMissionItem>().Single());
        game.WaitFor(DialogConfig.MissionItemInfoDialog);

        Assert.That((Current.Run.IsHaveTalkHistory(id), Building.allActiveCreateStuffList.Count), Is.EqualTo((true, 0)));
    }

    [TestCase("WeatherStation", Goods.TowerLog)]
    [TestCase("Substation", Goods.MainFuse)]
    public void A_part_for_the_plane_lies_in_its_room_until_it_is_taken(string kind, string id)
    {
        game.NewRun().EnterBuilding(kind);
        game.RemoveZombies();
        var item = SceneObject.FindAll<PassiveSceneMissionItem>().Single();
        // Rounds down because the item may lie well above its floor: a height of 1.6 rooms is
        // still floor 1, and -0.8 is the first basement.
        var floor = MathF.Floor((item.Transform.Position.Y - SceneMgr.Instance.StartPos.Y) / GlobalConfig.SCENE_ROOM_HEIGHT);
        game.PutHeroAt(new Vector2(item.Transform.Position.X - 1, SceneMgr.Instance.StartPos.Y + floor * GlobalConfig.SCENE_ROOM_HEIGHT));

        Use(item);
        game.WaitFor(DialogConfig.MissionItemInfoDialog);
        // Entering again rebuilds the building, and the step gives an item that was already found
        // the time to disappear.
        game.Enter(Building).Step();

        Assert.That(
            (Current.Run.IsHaveTalkHistory(id), SceneObject.FindAll<PassiveSceneMissionItem>().Count), Is.EqualTo((true, 0)));
    }

    /// <summary>
    /// Takes things from 0.5 below the hero to 3 above him, nearest first. The result is a finished
    /// list, so a loop over it is not disturbed when chests vanish on the way.
    /// </summary>
    private static List<T> OnThisFloor<T>() where T : Component =>
    [
        .. SceneObject.FindAll<T>()
            .Where(thing => thing.Transform.Position.Y - Hero.Position.Y is > -0.5f and < 3)
            .OrderBy(thing => MathF.Abs(thing.Transform.Position.X - Hero.Position.X)),
    ];

    private void Search(SceneChestBox chest)
    {
        Use(chest);
        game.WaitFor(DialogConfig.SearchChestDialog);
        game.Step(0.5f);
        game.Press(Key.Enter);
        game.Step(0.5f);
        // The window may have closed by itself after Enter; Escape in that case would go to
        // something else.
        if (QBDialogManger.Instance.GetOpenUICount() > 0) game.Press(Key.Escape);
        game.WaitUntil(() => chest == null, "The end of the empty chest", seconds: 3);
    }

    private void Use(Component thing)
    {
        var (from, to) = (Hero.Position.X, thing.Transform.Position.X);
        foreach (var door in OnThisFloor<SceneDoorStuff>().Where(door => !door.IsOpen))
        {
            // Positive only if the door lies between start and goal: from 0 to 10, a door at 4
            // gives 4 * 6 = 24 and one at 12 gives 12 * -2 = -24. As the doors come nearest first,
            // they are opened in the order he meets them.
            if ((door.Transform.Position.X - from) * (to - door.Transform.Position.X) > 0)
                WalkAndPress(door.Transform.Position.X, shortBy: 1);
        }
        WalkAndPress(to, shortBy: 0.4f);
    }

    private void WalkAndPress(float x, float shortBy)
    {
        // The direction is chosen once, from where the hero stands now.
        var key = x < Hero.Position.X ? Key.A : Key.D;
        game.Hold(key);
        // A door needs a larger shortBy than other things, because while closed it keeps him from
        // getting nearer.
        game.WaitUntil(() => MathF.Abs(Hero.Position.X - x) < shortBy, $"The hero at {x}");
        game.Release(key);
        game.Step(0.3f);
        game.Press(Key.E);
        game.Step(0.6f);
    }
}
