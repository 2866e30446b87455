/*
 * Rides lifts in buildings whose width, floors and basements are dictated by the layout key.
 * CallLift builds the place, puts the hero beside the lift on the ground floor and taps it. With
 * two floors he is carried to the other one at once; with more, a window opens and the test
 * answers it by key. Where he ends up is read from his height by HerosFloor.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class LiftTests : LoggedInTest
{
    private static Transform Hero => Tools.Instance.GetPlayer()!;

    /// <summary>
    /// The ground floor is 0 and basements are negative. Rounding is needed because the hero stands
    /// slightly above the floor, about 0.1 in the generator's tests.
    /// </summary>
    private static int HerosFloor => (int)MathF.Round((Hero.Position.Y - SceneMgr.Instance.StartPos.Y) / GlobalConfig.SCENE_ROOM_HEIGHT);

    /// <summary>
    /// The labels leave out zero, so the one that says 3 is floor 2 when the ground floor counts as
    /// 0. With three floors above ground Digit4 chooses nothing new, and Enter leaves the hero
    /// where he was.
    /// </summary>
    [TestCase(Key.X, ExpectedResult = -2, TestName = "Letters lead to the basement")]
    [TestCase(Key.Digit3, ExpectedResult = 2, TestName = "A digit leads to the floor with that number")]
    [TestCase(Key.Digit4, ExpectedResult = 0, TestName = "There is no key beyond the top floor")]
    public int Five_floors_two_of_them_below_ground(Key key)
    {
        CallLift("R_3_5_2");
        var labels = game.Find("ElevatorChoiceFloorDialog/Plate/Floors").GetComponentsBelow<Text>()
            .Where(label => label.SceneObject.Name == "NumTF");
        Assert.That(labels.Select(label => label.text), Is.EqualTo(new[] { "-2", "-1", "1", "2", "3" }));

        game.Press(key);
        game.Press(Key.Enter);
        game.Step(0.5f);

        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.Zero);
        return HerosFloor;
    }

    [Test]
    public void Above_the_tenth_floor_no_button_is_lit_and_Enter_only_closes_the_window()
    {
        CallLift("R_3_12");
        game.Press(Key.Escape);
        // Floors count from 0, so 11 is the top one of twelve. The hero is moved there directly,
        // since the window that CallLift opened was closed with Escape.
        SceneObject.FindAll<SceneLift>().Single(lift => lift.CurrentFloor == 0).MoveToPortal(Hero.SceneObject, 11);
        game.Step(0.5f);
        game.Press(Key.E);
        game.Step(0.5f);
        Assert.That(game.Find("ElevatorChoiceFloorDialog/Plate/Floors").GetComponent<ToggleGroup>()!.Chosen, Is.Null);

        game.Press(Key.Enter);
        game.Step(0.5f);
        Assert.That((QBDialogManger.Instance.GetOpenUICount(), HerosFloor), Is.EqualTo((0, 11)));
    }

    /// <summary>
    /// The tap alone decides: the lift goes to the one other floor, which is up in the first case
    /// and down to the basement in the second.
    /// </summary>
    [TestCase("R_3_2", ExpectedResult = 1)]
    [TestCase("R_3_2_1", ExpectedResult = -1)]
    public int With_two_floors_it_asks_nothing(string size)
    {
        CallLift(size);
        return HerosFloor;
    }

    [Test]
    public void A_chest_on_another_floor_sends_the_hero_to_the_lift()
    {
        CallLift("R_3_2");
        Assert.That(HerosFloor, Is.EqualTo(1));
        // CallLift has left the hero on floor 1, so a chest more than 1 below him is on the ground
        // floor.
        var below = SceneObject.FindAll<SceneChestBox>().First(chest => chest.Transform.Position.Y < Hero.Position.Y - 1);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM, below.SceneObject);

        game.WaitUntil(() => HerosFloor == 0, "The hero on the ground floor", seconds: 10);
    }

    [Test]
    public void A_hunter_follows_the_hero_upstairs_through_whatever_doors_are_in_his_way()
    {
        CallLift("R_3_2");
        var template = MetaPrefabPath.instance.GetTemplate(ActorIds.Neighbour)!;
        // The zombie starts on the ground floor near the entrance, while the ride in CallLift has
        // taken the hero to floor 1.
        var zombie = template.Copy(null, SceneMgr.Instance.StartPos + new Vector2(-1, 0.1f));
        MetaActorConfig.instance.GetActorInfo(ActorIds.Neighbour)!.attack = 60;
        game.Step();
        zombie.GetComponent<ZombieObjectHolder>()!.Hunt();

        // The distance counts height as well, so standing on the floor below him is not enough.
        game.WaitUntil(() => Vector2.Distance(zombie.Transform.Position, Hero.Position) < 2, "The zombie", seconds: 90);

        Assert.That(SceneObject.FindAll<SceneDoorStuff>().Count(door => door.IsBroken), Is.Positive);
    }

    /// <param name="size">"R_" for a random building, then its width in tiles, its floors, and how many of them are basements.</param>
    private void CallLift(string size)
    {
        game.NewRun();
        // All layouts get the same size, whichever is picked. The negative enemyValue leaves
        // nothing to buy zombies with, so none disturb the ride.
        foreach (var layout in MetaSceneGenerate.instance.GetBuildingInfoByID("Diner_1").buildingTemplateList)
            (layout.key, layout.enemyValue) = (size, -1000);
        game.EnterBuilding("Diner_1");

        var lift = SceneObject.FindAll<SceneLift>().Single(lift => lift.CurrentFloor == 0);
        game.PutHeroAt(new Vector2(lift.Transform.Position.X - 1.5f, SceneMgr.Instance.StartPos.Y));
        // He has come in by the door, and not into the dark.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OPEN_ROOM_DOOR, Hero.Position);
        game.Step(0.5f);
        game.TapScene(lift.Transform.Position);
        // Leaves time to walk the 1.5 to the lift and then to ride or to see the window open.
        game.Step(1.5f);
    }
}
