namespace KeepTheLamp.Tests.Progression;

public static class StoryScreens
{
    [ScreenState]
    public static void OpenningUI(LoggedInGame game)
    {
        game.Tap("Title/Menu/Game/Story");
        game.Step(seconds: 8);
    }
}
