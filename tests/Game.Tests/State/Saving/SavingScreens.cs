/*
 * Brings a logged-in game to the states in which its files are lost, can't be written or come from
 * a newer version. Each change to the folder is handed to RestartAfterCrash as an action.
 */
namespace KeepTheLamp.Tests.State.Saving;

public static class SavingScreens
{
    [ScreenState]
    public static void CommonMsgOneBtnDialog_save_lost(LoggedInGame game) => Lose(game, "save.data");

    /// <summary>
    /// The star also takes files whose names only begin with save.data.
    /// </summary>
    [ScreenState]
    public static void CommonMsgOneBtnDialog_only_the_night_left(LoggedInGame game) => Lose(game, "save.data*");

    [ScreenState]
    public static void CommonMsgOneBtnDialog_preferences_lost(LoggedInGame game) => Lose(game, "preferences.json");

    [ScreenState]
    public static void CommonMsgOneBtnDialog_cannot_save(LoggedInGame game)
    {
        // A directory now holds the name save.data.new, so no file can be created under it.
        game.RestartAfterCrash(() => Directory.CreateDirectory(Files("save.data").Single() + ".new"));
        SaveFile.FinishWriting();
        game.WaitForServer();
    }

    [ScreenState]
    public static void CommonMsgOneBtnDialog_newer_save(LoggedInGame game)
    {
        game.NewRun();
        game.RestartAfterCrash(() => PlayersFiles.ChangeSave(record => record["version"] = VoSaveWrap.VERSION + 1));
    }

    private static void Lose(LoggedInGame game, string files)
    {
        game.NewRun();
        // The backup has to exist before the files are deleted.
        VoManger.instance.SaveBackUp();
        game.RestartAfterCrash(() => Array.ForEach(Files(files), File.Delete));
    }

    private static string[] Files(string pattern) => Directory.GetFiles(App.DataFolder, pattern, SearchOption.AllDirectories);
}
