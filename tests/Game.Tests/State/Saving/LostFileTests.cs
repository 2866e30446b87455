/*
 * Plays one game with all kinds of trade, once for all cases, and keeps its files as bytes in
 * left. A case kills the game, restores these files, harms one of them and starts again; message,
 * wealth and installation id are then compared with before, and the defence night must load. The
 * cases can share one game because each rebuilds the folder from left.
 */
using static KeepTheLamp.Tests.State.Saving.PlayersFiles;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>A player has traded in every way and closed the game. Each case begins with the files that he left.</summary>
public sealed class LostFileTests
{
    /// <summary>Every file of the folder, with the key of what the player reads when it is lost. The others cost him nothing.</summary>
    private static readonly Dictionary<string, string?> files = new()
    {
        ["save.data"] = "Save_Damaged",
        ["save.data.old"] = null,
        ["save1.data"] = null,
        ["save1.data.old"] = null,
        ["preferences.json"] = "Save_Preferences",
        ["preferences.json.old"] = null,
    };

    private LoggedInGame game;
    private Dictionary<string, byte[]> left;
    private (string Wealth, string Installation) before;

    [OneTimeSetUp]
    public void Trade()
    {
        game = new LoggedInGame();
        Trades.MakeOneOfEachKind(game);
        VoManger.instance.SaveBackUp();
        before = (Trades.Wealth(game), App.InstallationId);
        Preferences.Save();
        game.Restart();
        game.RestartAfterCrash(() => left = Files.ToDictionary(file => file, File.ReadAllBytes));
        // A file that is new to the folder fails here until it is listed in files with its
        // message, so none stays untested.
        Assert.That(left.Keys.Select(Path.GetFileName), Is.EquivalentTo(files.Keys));
    }

    [OneTimeTearDown]
    public void CloseGame() => game.Dispose();

    [Test]
    public void One_lost_file_costs_nothing_but_the_last_moment(
        [ValueSource(nameof(FileNames))] string name, [Values("cut", "garbled", "deleted")] string damage)
    {
        // Only a file that is there but unreadable is set aside and logged, not a deleted one.
        if (files[name] != null && damage != "deleted") LogWatch.Expect("The file is kept as");
        game.RestartAfterCrash(() =>
        {
            // Clears away what the case before has left, such as files set aside.
            foreach (var file in Files) File.Delete(file);
            foreach (var (file, content) in left) File.WriteAllBytes(file, content);
            Damages[damage](FileNamed(name));
        });
        AssertTold(files[name]);
        Assert.That((Trades.Wealth(game), App.InstallationId), Is.EqualTo(before));
        // The copy is read only when the backup is loaded, so its log line is due here and not at
        // the start.
        if (name == "save1.data" && damage != "deleted") LogWatch.Expect("The file is kept as");
        Assert.That(VoManger.instance.LoadBackUpData(isLoadData: false), Is.True, "the defence night");
        if (files[name] == null) return;

        // The loss has been made good by now, so a second start must have nothing to tell.
        game.Restart();
        AssertTold(null);
    }

    private static IEnumerable<string> FileNames() => files.Keys;
}
