/*
 * Saves games that differ in their coins, then spoils, deletes or blocks files and starts again:
 * the coins tell which file was loaded, and Told which message the player got. The tests walk down
 * a chain: save.data, the save before it, the copy save1.data, its twin save1.data.old and at last
 * a new game. A file may be touched only when writing has ended, which Save sees to. Start gives
 * each test a folder and a player through SavedGame, and End removes them.
 */
using System.Text;
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.State.Saving;

public sealed class DamageTests
{
    private const string Dialog = "CommonMsgOneBtnDialog";

    private SavedGame machine;

    private static int Coins
    {
        get => Current.Account.coins;
        set => Current.Account.coins = value;
    }

    /// <summary>By the key of its text.</summary>
    private static string? Told
    {
        get
        {
            // Two steps of no length give a waiting dialog the frames to appear before its text is
            // looked for.
            for (var frame = 0; frame < 2; frame++) World.Step(0);
            var text = SceneObject.FindActive($"Wrap_{Dialog}/{Dialog}/Msg")?.GetComponent<Text>()?.text;
            // Turns the English text back into its key. Without a dialog the text is null, no
            // entry matches, and the default pair has a null Key; so null means that nothing was
            // told.
            return TestTables.English.FirstOrDefault(known => known.Value == text).Key;
        }
    }

    [SetUp]
    public void Start() => machine = new SavedGame();

    [TearDown]
    public void End() => machine.Dispose();

    /// <summary>
    /// Each case makes a bad file from the good one. The first three harm the bytes, one of them by
    /// a single flipped bit with the length unchanged. The other three are sealed properly, but
    /// with another password, for another player or around JSON that doesn't fit, so they have to
    /// be caught by different checks.
    /// </summary>
    private static readonly TestCaseData[] damages =
    [
        new TestCaseData((Func<byte[], byte[]>)(file => file[..(file.Length / 2)])).SetName("A file that was cut off"),
        new TestCaseData((Func<byte[], byte[]>)(_ => [])).SetName("An empty file"),
        new TestCaseData((Func<byte[], byte[]>)(file => [.. file[..^5], (byte)(file[^5] ^ 1), .. file[^4..]])).SetName("One wrong bit"),
        new TestCaseData((Func<byte[], byte[]>)(_ => Sealed("{}", "somebody", "another password"))).SetName("Another password"),
        new TestCaseData((Func<byte[], byte[]>)(_ => Sealed("{}", "somebody else"))).SetName("Another account's game"),
        new TestCaseData((Func<byte[], byte[]>)(_ => Sealed("""{"c": {"g1": 999, "g3": true}}""", "somebody"))).SetName(
            "A game of another shape"),
    ];

    [TestCaseSource(nameof(damages))]
    public void A_damaged_game_is_set_aside_and_the_one_before_serves(Func<byte[], byte[]> damage)
    {
        LogWatch.Expect("The file is kept as");
        Save(coins: 1);
        // Now save.data holds 2 coins and the save before it 1, the number expected once the newer
        // file is spoiled.
        Save(coins: 2);
        var path = PlayersFiles.FileNamed("save.data");
        var damaged = damage(File.ReadAllBytes(path));
        File.WriteAllBytes(path, damaged);

        machine.Restart();
        Assert.That(Coins, Is.EqualTo(1));
        Assert.That(Told, Is.EqualTo("Save_Damaged"));

        VoManger.instance.Save();
        SaveFile.FinishWriting();
        // A later save must not overwrite what was set aside: one file, and only one, still has
        // the damaged bytes.
        Assert.That(PlayersFiles.Files.Select(File.ReadAllBytes), Has.One.EqualTo(damaged));
    }

    /// <summary>
    /// SaveTwice writes save.data just once, so there is no save before it to fall back on. The
    /// copy was made with 1 coin; a new game has 0.
    /// </summary>
    [TestCase(true, 1, "Save_OnlyCopy")]
    [TestCase(false, 0, "Save_None")]
    public void Without_a_save_before_the_copy_serves_or_the_player_starts_anew(bool withCopy, int coins, string message)
    {
        LogWatch.Expect("The file is kept as");
        SaveTwice(withCopy);
        File.WriteAllText(PlayersFiles.FileNamed("save.data"), "nonsense");

        machine.Restart();
        Assert.That(Coins, Is.EqualTo(coins));
        Assert.That(Told, Is.EqualTo(message));
    }

    [Test]
    public void The_twin_of_the_copy_serves_when_nothing_else_is_left()
    {
        SaveTwice(withCopy: true);
        File.Delete(PlayersFiles.FileNamed("save.data"));
        // What remains is save1.data.old, which a single SaveBackUp has to have written along with
        // the copy.
        File.Delete(PlayersFiles.FileNamed("save1.data"));

        machine.Restart();
        Assert.That((Coins, Told), Is.EqualTo((1, "Save_OnlyCopy")));
    }

    [Test]
    public void A_copy_that_is_lost_with_its_twin_is_told()
    {
        LogWatch.Expect("The file is kept as");
        SaveTwice(withCopy: true);
        foreach (var name in (string[])["save1.data", "save1.data.old"]) File.WriteAllText(PlayersFiles.FileNamed(name), "nonsense");

        // A failed load must leave the running game as it is: still 2 coins, neither the 1 of the
        // copy nor the 0 of a new game.
        Assert.That(VoManger.instance.LoadBackUpData(isLoadData: true), Is.False);
        Assert.That((Coins, Told), Is.EqualTo((2, "Save_NoCopy")));
    }

    [Test, Platform("Linux")]
    public void A_full_disk_is_told_once_and_costs_nothing_that_was_saved()
    {
        SaveTwice(withCopy: false);
        var beside = PlayersFiles.FileNamed("save.data") + ".new";
        File.CreateSymbolicLink(beside, "/dev/full");

        Save(coins: 3);
        Assert.That(Told, Is.EqualTo("Save_Failed"));
        // Clear removes the dialog without a click, so the message counts as unread and the next
        // failure must show it again. A click on OK settles it, and the failure after that stays
        // silent.
        QBDialogManger.Instance.Clear();
        Save(coins: 3);
        Assert.That(Told, Is.EqualTo("Save_Failed"), "again, as a change of scene took it away unread");
        SceneObject.FindActive($"Wrap_{Dialog}/{Dialog}")!.GetComponent<CommonMsgOneBtnDialog>()!.OnClickOkBtn();
        Save(coins: 4);
        Assert.That(Told, Is.Null);
        machine.Restart();
        // Saving 3 and 4 failed, so 2 is the last number that reached the disk.
        Assert.That(Coins, Is.EqualTo(2));

        File.Delete(beside);
        Save(coins: 5);
        machine.Restart();
        Assert.That(Coins, Is.EqualTo(5));
    }

    /// <summary>
    /// In the first case the link disappears after 300 ms, and FinishSaving must go on trying until
    /// then. In the second the timer never fires, so it has to give up and return false.
    /// </summary>
    [TestCase(300, true, TestName = "What another program holds for a moment is saved before the game ends")]
    [TestCase(Timeout.Infinite, false, TestName = "What can't be saved is known before the game ends")]
    [Platform("Linux")]
    public void Leaving(int milliseconds, bool isSaved)
    {
        SaveTwice(withCopy: false);
        var beside = PlayersFiles.FileNamed("save.data") + ".new";
        File.CreateSymbolicLink(beside, "/dev/full");
        using var letGo = new Timer(_ => File.Delete(beside), null, milliseconds, Timeout.Infinite);
        Coins = 3;
        VoManger.instance.Save();

        Assert.That(VoManger.instance.FinishSaving(), Is.EqualTo(isSaved));
        if (!isSaved)
        {
            File.Delete(beside);
            // The failed attempt must not drop the data: the same coins are written by a second
            // call, without another Save.
            Assert.That(VoManger.instance.FinishSaving(), "once there is room");
        }
        machine.Restart();
        Assert.That(Coins, Is.EqualTo(3));
    }

    [Test, Platform("Linux")]
    public void A_folder_that_can_only_be_read_is_told()
    {
        var own = App.DataFolder;
        // The kernel takes no new files here, even from root, so the save fails whoever runs the
        // test.
        App.DataFolder = "/sys";
        machine.LogIn("somebody else");
        Save(coins: 1);
        // Has to come before the assertion: End deletes the folder that App.DataFolder names, and
        // that must be the one of this test.
        App.DataFolder = own;

        Assert.That(Told, Is.EqualTo("Save_Failed"));
    }

    [Test]
    public void Each_account_has_its_own_game()
    {
        Save(coins: 1);
        machine.LogIn("somebody else");
        Assert.That(Coins, Is.Zero);

        Save(coins: 2);
        machine.LogIn("somebody");
        Assert.That(Coins, Is.EqualTo(1));
        Assert.That(Told, Is.Null);
    }

    private static void SaveTwice(bool withCopy)
    {
        Coins = 1;
        if (withCopy) VoManger.instance.SaveBackUp();
        Save(coins: 2);
    }

    /// <summary>
    /// Waits for the file and then steps once, so that a failure of the write can reach the game
    /// and be told.
    /// </summary>
    private static void Save(int coins)
    {
        Coins = coins;
        VoManger.instance.Save();
        SaveFile.FinishWriting();
        World.Step(0);
    }

    /// <summary>
    /// Builds a file with the game's own Seal, so that only the password, the player or the content
    /// is wrong. The json is inserted as it stands and must be valid by itself; without a password
    /// the one from the settings is used.
    /// </summary>
    private static byte[] Sealed(string json, string player, string? password = null) =>
        new Seal(password ?? Settings.Current.SavePassword).Close(
            Encoding.UTF8.GetBytes($$"""{"playerID": "{{player}}", "json": {{json}}}""")).ToArray();
}
