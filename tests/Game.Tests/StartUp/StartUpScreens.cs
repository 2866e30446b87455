/*
 * Brings a logged-in game to one of its opening or loading screens per method and leaves it there.
 * Methods marked ScreenState share nothing but the game they are given, so each one does its own
 * preparation, such as starting a run.
 */
namespace KeepTheLamp.Tests.StartUp;

public static class StartUpScreens
{
    [ScreenState]
    public static void StartUp(LoggedInGame game)
    {
        // The game has started already, so the start screen stays and doesn't lead to the title.
        game.Enter(GlobalConfig.SCENE_START);
    }

    [ScreenState]
    public static void Welcome(LoggedInGame game) => game.WaitFor("Title/Menu/Game/Story");

    [ScreenState]
    public static void Welcome_with_a_run(LoggedInGame game) => game.NewRun().OnDay(128).Restart();

    [ScreenState]
    public static void SwithLanguageDialog(LoggedInGame game) => game.Tap("Title/Menu/Game/Language");

    [ScreenState]
    public static void StartCGScene(LoggedInGame game)
    {
        game.Agree().Tap("Title/Menu/Game/Begin");
        // The skip button shows that the scene has begun, so the nine seconds are counted from
        // there and not from the tap.
        game.WaitFor("Canvas/Skip");
        game.Step(seconds: 9);
    }

    [ScreenState]
    public static void LoadingScene(LoggedInGame game) => game.NewRun().Enter(GlobalConfig.SCENE_LOADING);

    [ScreenState]
    public static void LoadingScene_flight(LoggedInGame game)
    {
        game.NewRun();
        // Set after NewRun, which supplies the run, and before the call that leaves for the safe
        // house.
        Current.Run.isWelcomeDue = true;
        Tools.Instance.EnterSafeHouse();
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_LOADING);
    }

    [ScreenState]
    public static void LoadingUI(LoggedInGame game) => UIMgr.Instance.Open<LoadingUI>();
}
