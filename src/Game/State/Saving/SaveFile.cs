using System.Buffers;
using System.Diagnostics.CodeAnalysis;

namespace KeepTheLamp;

/// <summary>One file with a saved game. It is written in the background, so that no frame waits for the disk.</summary>
[NoScripts]
public sealed class SaveFile(string path, string password)
{
    /// <summary>How often writing is tried. A virus scanner or another program may hold the file for a moment.</summary>
    private const int Attempts = 5;

    private static readonly TimeSpan breath = TimeSpan.FromSeconds(0.25);
    private static Task writing = Task.CompletedTask;

    private readonly Seal seal = new(password);
    private Waiting? waiting;
    private FieldNotes? spareNotes;
    private ArrayBufferWriter<byte>? written;
    private ArrayBufferWriter<byte>? spare;
    private SaveFile? previous;
    private bool isInTheWay;

    static SaveFile() => AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();

    /// <summary>Sent on the game's thread when a save has failed; true for the first failure since a save succeeded.</summary>
    public static readonly Signal<bool> Failed = new();

    public bool Exists => File.Exists(path);

    /// <summary>Whether the last save couldn't be written.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>The file with the save before this one.</summary>
    public SaveFile Previous => previous ??= new SaveFile(SafeFile.Previous(path), password);

    /// <summary>Returns when everything that was saved lies on the disk.</summary>
    public static void FinishWriting() => writing.Wait();

    /// <param name="twice">Writes the game into <see cref="Previous"/> as well.</param>
    public void Write(VoSaveWrap record, bool twice = false)
    {
        // This replaces a game that still waits to be written.
        var notes = JsonFields.TakeNotes(record, Interlocked.Exchange(ref spareNotes, null));
        if (Interlocked.Exchange(ref waiting, new Waiting(notes, twice)) == null)
            writing = writing.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default).Unwrap();
    }

    /// <summary>Deletes this file and <see cref="Previous"/> once everything that waits has been written.</summary>
    public void Delete() => writing = writing.ContinueWith(_ =>
    {
        written = null;
        try
        {
            if (Previous.Exists) File.Delete(SafeFile.Previous(path));
            if (Exists) File.Delete(path);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            World.Post(() => Log.Warning("An old save couldn't be removed: " + fault.Message));
        }
    }, TaskScheduler.Default);

    /// <summary>Reads the game. A file that is damaged or holds something else is renamed, so that it isn't overwritten.</summary>
    /// <returns>Whether the game was read.</returns>
    public bool Read(VoSaveWrap record)
    {
        FinishWriting();
        try
        {
            return SafeFile.ReadBytes(path, content =>
            {
                JsonFields.Read(seal.Open(content), record);
                return record;
            }) != null;
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Log.Error(fault.Message);
            isInTheWay = true;
            return false;
        }
    }

    [SuppressMessage("ApiDesign", "RS0030", Justification = "A disk keeps to the clock on the wall, and no frame waits here.")]
    private async Task WriteWaiting()
    {
        var (notes, twice) = Interlocked.Exchange(ref waiting, null)!;
        var game = notes.ToJson(spare);
        Interlocked.Exchange(ref spareNotes, notes);
        for (var attempt = 1; !TryWrite(game, twice, isLast: attempt == Attempts); attempt++) await Task.Delay(breath).ConfigureAwait(false);
    }

    /// <returns>False if the file should be tried again in a moment.</returns>
    private bool TryWrite(ArrayBufferWriter<byte> game, bool twice, bool isLast)
    {
        try
        {
            // Nothing has changed since the last save, as in a game that nobody plays. Writing it again would lose the save before it.
            if (written == null || !game.WrittenSpan.SequenceEqual(written.WrittenSpan) || !Exists) Write(game.WrittenSpan, twice);
            spare = written;
            written = game;
            HasFailed = false;
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            if (!isLast) return false;

            var isNews = !HasFailed;
            HasFailed = true;
            World.Post(() =>
            {
                Log.Warning("The game couldn't be saved: " + fault.Message);
                Failed.Send(isNews);
            });
        }
        return true;
    }

    private void Write(ReadOnlySpan<byte> game, bool twice)
    {
        // A file that couldn't be read, and couldn't be renamed then, is renamed now, so that it isn't overwritten.
        if (isInTheWay) SafeFile.SetAside(path, "It couldn't be read");
        isInTheWay = false;
        var content = seal.Close(game);
        for (var left = twice ? 2 : 1; left > 0; left--) SafeFile.Write(path, content, keepPrevious: true);
    }

    private sealed record Waiting(FieldNotes Notes, bool Twice);
}
