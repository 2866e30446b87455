namespace KeepTheLamp.Tests.StartUp;

public static class SceneScreens
{
    [ScreenState]
    public static void MainScene(LoggedInGame game) => game.NewRun().OnDay(5).EnterSafeHouse();

    [ScreenState]
    public static void GameScene(LoggedInGame game) => game.EnterStory();
}
