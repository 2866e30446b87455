namespace KeepTheLamp.Tests.Screens;

public static class NewRunScreens
{
    /// <summary>Loses a run and returns to the title.</summary>
    public static LoggedInGame AfterLostRun(this LoggedInGame game)
    {
        game.Agree().NewRun().Owning(coins: 1250, diamonds: 140);
        Current.Run.isValidData = false;
        return game;
    }

    /// <summary>Taps buttons one after another. After each it waits until the screen stands still and the server has answered.</summary>
    public static void TapThrough(this LoggedInGame game, params string[] buttons)
    {
        foreach (var button in buttons) game.Press(button);
    }

    public static string ToolRow(string tool) => "ChoiceToolsDialog/List/Viewport/Content/" + tool;

    [ScreenState]
    public static void ChoiceHeroDialog(LoggedInGame game) => game.AfterLostRun().TapThrough("Title/Menu/Game/Begin");

    [ScreenState]
    public static void StartGameDialog(LoggedInGame game)
    {
        ChoiceToolsDialog(game);
        game.TapThrough("ChoiceToolsDialog/DoneBtn");
    }

    [ScreenState]
    public static void ChoiceToolsDialog(LoggedInGame game)
    {
        ChoiceHeroDialog(game);
        game.TapThrough("ChoiceHeroDialog/PrepareBtn", "StartGameDialog/Tools/ChangeBtn", ToolRow(Goods.CaretakersBelt) + "/BuyBtn");
        game.TapThrough(ToolRow(Goods.PackedLunch) + "/BuyBtn", ToolRow(Goods.PackedLunch) + "/EquipBtn");
    }

    [ScreenState]
    public static void ChoiceDifficultyDialog(LoggedInGame game)
    {
        ChoiceHeroDialog(game);
        game.TapThrough("ChoiceHeroDialog/PrepareBtn", "StartGameDialog/Difficulty/ChangeBtn");
    }

    [ScreenState]
    public static void AskNewGameDialog(LoggedInGame game)
    {
        game.Agree().NewRun().OnDay(12).Restart();
        game.TapThrough("Title/Menu/Game/Again");
    }
}
