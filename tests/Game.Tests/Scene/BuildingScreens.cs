/*
 * Sets up streets, buildings and lift dialogs as screens: each marked method takes a logged-in
 * game, starts a new run and leaves the game in the state to be seen. Visit prepares the buildings
 * that are shown opened up, and CallLift the two lift dialogs. The rest enter a street or building
 * directly.
 */
namespace KeepTheLamp.Tests.Scene;

public static class BuildingScreens
{
    [ScreenState]
    public static void StreetScene(LoggedInGame game) => game.NewRun().EnterStreet();

    [ScreenState]
    public static void StreetScene_night(LoggedInGame game) =>
        game.NewRun().OnDay(5, hour: 23).EnterStreet().PutHeroAt(SceneMgr.Instance.StartPos + new Vector2(25, 0));

    [ScreenState]
    public static void MainScene_basement(LoggedInGame game)
    {
        Visit(game, "CarPark_2", hour: 6);
        // Moves the hero on from where Visit left him, to tile 5 two floors below the ground.
        // Visit has opened the basements too, so there is something to see.
        game.PutHeroAt(SceneMgr.Instance.StartPos + SceneGenDTO.PlaceOf(5, -2) + new Vector2(3, 0));
    }

    [ScreenState]
    public static void ElevatorChoiceFloorDialog(LoggedInGame game) => CallLift(game, "CarPark_2");

    [ScreenState]
    public static void ElevatorChoiceFloorDialog_tower(LoggedInGame game) => CallLift(game, "Hotel_3");

    /// <summary>
    /// Goes round Visit on purpose of contrast: doors and lights stay as they are on entering.
    /// </summary>
    [ScreenState]
    public static void MainScene_unopened(LoggedInGame game) => game.NewRun().EnterBuilding("Apartment_1");

    /// <summary>
    /// The hour passed here is also the seed in Visit. Another hour therefore changes not just the
    /// light but may change the contents of the building as well.
    /// </summary>
    [ScreenState] public static void MainScene_Apartment1(LoggedInGame game) => Visit(game, "Apartment_1", hour: 10);
    [ScreenState] public static void MainScene_Grocery(LoggedInGame game) => Visit(game, "Grocery_1", hour: 18);
    [ScreenState] public static void MainScene_Diner(LoggedInGame game) => Visit(game, "Diner_1", hour: 23);
    [ScreenState] public static void MainScene_Tailor(LoggedInGame game) => Visit(game, "Tailor_1", hour: 13);
    [ScreenState] public static void MainScene_Apartment2(LoggedInGame game) => Visit(game, "Apartment_2", hour: 10);
    [ScreenState] public static void MainScene_Pharmacy(LoggedInGame game) => Visit(game, "Pharmacy_2", hour: 18);
    [ScreenState] public static void MainScene_Hardware(LoggedInGame game) => Visit(game, "Hardware_2", hour: 23);
    [ScreenState] public static void MainScene_Office(LoggedInGame game) => Visit(game, "Office_2", hour: 13);
    [ScreenState] public static void MainScene_CarPark(LoggedInGame game) => Visit(game, "CarPark_2", hour: 10);
    [ScreenState] public static void MainScene_Police(LoggedInGame game) => Visit(game, "Police_3", hour: 18);
    [ScreenState] public static void MainScene_Mall(LoggedInGame game) => Visit(game, "Mall_3", hour: 23);
    [ScreenState] public static void MainScene_Factory(LoggedInGame game) => Visit(game, "Factory_3", hour: 13);
    [ScreenState] public static void MainScene_Hotel(LoggedInGame game) => Visit(game, "Hotel_3", hour: 10);
    [ScreenState] public static void MainScene_Hospital(LoggedInGame game) => Visit(game, "Hospital", hour: 18);
    [ScreenState] public static void MainScene_PostOffice(LoggedInGame game) => Visit(game, "PostOffice", hour: 23);
    [ScreenState] public static void MainScene_WeatherStation(LoggedInGame game) => Visit(game, "WeatherStation", hour: 13);
    [ScreenState] public static void MainScene_Substation(LoggedInGame game) => Visit(game, "Substation", hour: 10);
    [ScreenState] public static void MainScene_Theatre(LoggedInGame game) => Visit(game, "Theatre", hour: 18);
    [ScreenState] public static void MainScene_School(LoggedInGame game) => Visit(game, "School", hour: 23);
    [ScreenState] public static void MainScene_WaterTower(LoggedInGame game) => Visit(game, "WaterTower", hour: 13);
    [ScreenState] public static void MainScene_LakeHotel(LoggedInGame game) => Visit(game, "LakeHotel", hour: 10);
    [ScreenState] public static void MainScene_NPC(LoggedInGame game) => Visit(game, "NPC", hour: 18);

    /// <summary>Enters a building with the rooms of its two lowest floors open, and with light in them by day.</summary>
    private static void Visit(LoggedInGame game, string kind, int hour)
    {
        // Day and hour are set before entering, so the building is entered at that time. The fixed
        // seed makes the same screen come out on each run.
        game.NewRun().OnDay(5, hour).EnterBuilding(kind, seed: hour);
        var (hero, start) = (Tools.Instance.GetPlayer()!.SceneObject, SceneMgr.Instance.StartPos);
        // Doors and light switches are picked in one pass over all components, which is why they
        // need the cast before they can be used.
        foreach (var thing in SceneObject.FindAll<Component>().Where(thing => thing is SceneDoorStuff or SceneLightSwith))
        {
            // The limit lies just under the third floor line: with a room height of h, a door at
            // 1.0 h is opened and one at 2.0 h isn't. There is no lower limit, so all basements
            // are opened too.
            if (thing.Transform.Position.Y < start.Y + 1.9f * GlobalConfig.SCENE_ROOM_HEIGHT) ((IInteractiveable)thing).Interactive(hero);
        }
        // Puts him in the same place relative to the start in each building.
        game.PutHeroAt(start + new Vector2(11, 0));
    }

    /// <summary>
    /// Needs a building with at least one lift, or the first index fails. The hero is brought to
    /// the lift on the ground floor and given a second there before he uses it, which opens the
    /// choice of floors.
    /// </summary>
    private static void CallLift(LoggedInGame game, string kind)
    {
        game.NewRun().EnterBuilding(kind);
        var (lifts, hero) = (SceneObject.FindAll<SceneLift>(), Tools.Instance.GetPlayer()!.SceneObject);
        lifts[0].MoveToPortal(hero, 0);
        game.Step(1);
        lifts[0].Interactive(hero);
    }
}
