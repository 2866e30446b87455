namespace KeepTheLamp.Tests.Progression;

public static class StoryScreens
{
    [ScreenState]
    public static void OpenningUI(LoggedInGame game)
    {
        game.Agree().Tap("Title/Menu/Game/Story");
        game.Step(seconds: 8);
    }

    [ScreenState]
    public static void OpenningUI_last_line(LoggedInGame game)
    {
        OpenningUI(game);
        for (var line = 2; line < 5; line++) game.Tap("OpenningUI/Skip");
        game.Step(seconds: 2.2f);
    }
}
