namespace KeepTheLamp.Tests.Progression;

public static class StoryScreens
{
    [ScreenState]
    public static void OpenningUI(LoggedInGame game)
    {
        game.Agree().Tap("Title/Menu/Game/Story");
        game.Step(seconds: 8);
    }
}
