namespace KeepTheLamp.Desktop.Tests;

public sealed class FirstFightTests
{
    private const string Scene = "Scene: ";
    private const string Hint = "Tutorial hint: ";

    [Test]
    public void A_new_player_gets_from_the_title_into_a_fight_and_wins_it()
    {
        var folder = Directory.CreateTempSubdirectory("lamp").FullName;
        using (var display = VirtualDisplay.Open())
        using (var game = new PlayedGame(display, folder))
        {
            // Small, since a machine without a graphics card draws every pixel itself.
            game.Do("windowsize --sync WINDOW 640 360 windowfocus --sync WINDOW");

            // The key A ticks the agreement. Enter begins the game, skips the films and turns the pages of the guide.
            game.Repeat(() => game.Do(HasAgreed(folder) ? "key Return sleep 0.3" : "key a sleep 2"),
                until: () => game.LastLogged(Scene) == GlobalConfig.SCENE_TUTORIAL);
            game.Repeat(() => Hold(game, game.LastLogged(Hint) == "Open" ? "e" : "d"), until: () => game.LastLogged(Hint) == "Hit");
            game.Repeat(() => Hold(game, "space"), until: () => game.LastLogged(Hint) == "Leave");

            game.Close();
            game.WaitForItsEnd();
        }
        Directory.Delete(folder, recursive: true);
    }

    private static void Hold(PlayedGame game, string key) => game.Do($"key Return keydown {key} sleep 0.25 keyup {key}");

    private static bool HasAgreed(string folder)
    {
        var file = Path.Combine(folder, "preferences.json");
        try
        {
            return File.ReadAllText(file).Contains($"\"{GlobalConfig.ClauseAgreeNew}\":\"1\"");
        }
        catch (IOException)
        {
            // The file is just being written.
            return false;
        }
    }
}
