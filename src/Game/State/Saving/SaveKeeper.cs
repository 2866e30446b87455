using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp;

/// <summary>
/// Brings a game to the disk and back (see docs/saving.md). Each account has its own folder with the last save, the one before
/// it, and a copy from the last defence night that was won.
/// </summary>
[NoScripts]
public sealed class SaveKeeper
{
    private readonly VoManger game;
    private readonly QuietMoment nextSave;
    private SaveFile? last;
    private SaveFile? copy;
    private IBooks? books;
    private bool isCopyWanted;
    private bool isCopyOutdated;

    public SaveKeeper(VoManger game)
    {
        this.game = game;
        nextSave = new QuietMoment(Write);
    }

    /// <summary>The player's id; empty before the login.</summary>
    public string Player { get; private set; } = "";

    /// <summary>Whether the server is on this machine, and its books lie in the save.</summary>
    public bool HasBooks => books != null;

    public void BelongTo(string player)
    {
        if (player == Player) return;

        Player = player;
        // The id comes from the server, which must not be able to choose a path on this machine.
        var name = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(player)))[..16];
        var folder = Path.Combine(App.DataFolder, "Players", name);
        last = new SaveFile(Path.Combine(folder, VoManger.GetSaveFileName()), VoManger.GetEncryptionKey());
        copy = new SaveFile(Path.Combine(folder, VoManger.GetSaveBackUpFileName()), VoManger.GetEncryptionKey());
    }

    /// <summary>Reads the newest of the files that can be read, and tells the player if something was lost.</summary>
    public void Load(IBooks? serversBooks)
    {
        books = serversBooks;
        if (last == null || copy == null) return;

        try
        {
            var loss = ReadWhatIsLeft(last, copy) ?? (Preferences.WereDamaged ? "Save_Preferences" : null);
            if (loss != null) World.Post(() => SaveNotices.Tell(loss));
            if (Preferences.WereDamaged) Preferences.Save();
        }
        catch (VoSaveWrap.NewerFormat)
        {
            // From here on this game writes nothing, so the newer version finds everything as it was.
            (last, copy) = (null, null);
            World.Post(() => SaveNotices.Tell("Save_Newer", App.Quit));
        }
    }

    /// <summary>Reads the run in the copy from the last won defence night.</summary>
    /// <param name="run">Takes the run.</param>
    /// <param name="empty">Called after a file that couldn't be read, since half of the run may have been taken.</param>
    /// <returns>Whether there is a copy that can be read.</returns>
    public bool ReadCopy(Action<JsonFields> run, Action empty)
    {
        if (copy == null) return false;

        var hadCopy = copy.Exists || copy.Previous.Exists;
        var isRead = ReadRun(copy) || ReadRun(copy.Previous);
        if (hadCopy && !isRead) SaveNotices.Tell("Save_NoCopy");
        return isRead;

        bool ReadRun(SaveFile file)
        {
            if (file.Read(new VoSaveWrap(Player, run))) return true;

            empty();
            return false;
        }
    }

    public void Save()
    {
        if (books == null) Write();
        else nextSave.Await();
    }

    public void SaveCopy()
    {
        isCopyOutdated = false;
        isCopyWanted = books != null;
        if (isCopyWanted) nextSave.Await();
        else WriteCopy();
    }

    /// <summary>Deletes the copy once the next save has been written.</summary>
    public void DropCopy() => (isCopyOutdated, isCopyWanted) = (true, false);

    /// <returns>Whether the last save lies on the disk.</returns>
    public bool Finish()
    {
        // By now the disk may have room.
        if (last is { HasFailed: true }) Save();
        nextSave.Hurry();
        SaveFile.FinishWriting();
        return last is not { HasFailed: true };
    }

    private void Write()
    {
        last?.Write(new VoSaveWrap(Player, game.Fields, books));
        if (isCopyOutdated) copy?.Delete();
        isCopyOutdated = false;
        if (isCopyWanted) WriteCopy();
        isCopyWanted = false;
    }

    /// <summary>
    /// Writes the copy of a won night twice: if one file is damaged, the other is the same, not a game from hours before.
    /// </summary>
    private void WriteCopy() => copy?.Write(new VoSaveWrap(Player, game.Fields, books), twice: true);

    /// <returns>The key of the text that says what was lost; null if nothing was.</returns>
    private string? ReadWhatIsLeft(SaveFile last, SaveFile copy)
    {
        var hadGame = last.Exists || last.Previous.Exists || copy.Exists || copy.Previous.Exists;
        var record = new VoSaveWrap(Player, game.Fields, books);
        if (Read(last, record)) return record.LacksBooks ? "Save_NoBooks" : null;
        if (Read(last.Previous, record)) return record.LacksBooks ? "Save_NoBooks" : "Save_Damaged";

        if (Read(copy, record) || Read(copy.Previous, record)) return "Save_OnlyCopy";

        books?.Read("");
        return hadGame ? "Save_None" : null;
    }

    private bool Read(SaveFile file, VoSaveWrap record)
    {
        if (file.Read(record)) return true;

        // Half of a game may have been read before the fault showed.
        game.Empty();
        return false;
    }
}
