using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.State;

/// <summary>An empty folder for one test, with a player who logs in, closes the game and starts it again.</summary>
internal sealed class SavedGame : IDisposable
{
    private readonly string folderBefore = App.DataFolder;

    public SavedGame()
    {
        World.Reset();
        TestTables.SpeakEnglish();
        App.DataFolder = Directory.CreateTempSubdirectory().FullName;
        LogIn("somebody");
    }

    public void LogIn(string player)
    {
        GlobalConfig.PLAYER_ID = player;
        VoManger.LoadOrInitNew();
    }

    public void Restart()
    {
        SaveFile.FinishWriting();
        var player = GlobalConfig.PLAYER_ID;
        World.Reset();
        TestTables.SpeakEnglish();
        LogIn(player);
    }

    public void Dispose()
    {
        SaveFile.FinishWriting();
        Directory.Delete(App.DataFolder, recursive: true);
        App.DataFolder = folderBefore;
        World.Reset();
    }
}
