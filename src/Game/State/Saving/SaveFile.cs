using System.Buffers;
using System.Diagnostics.CodeAnalysis;

namespace KeepTheLamp;

/// <summary>One file with a saved game. It is written in the background, so that no frame waits for the disk.</summary>
[NoScripts]
public sealed class SaveFile(string path, string password)
{
    /// <summary>Another program that holds the file for a moment, such as a virus scanner, has let go of it by the last one.</summary>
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

    /// <summary>Heard on the game's thread, for each save that fails; true for the first since one succeeded.</summary>
    public static readonly Signal<bool> Failed = new();

    public bool Exists => File.Exists(path);

    /// <summary>What was last saved isn't there.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>What this file held before it was last written.</summary>
    public SaveFile Previous => previous ??= new SaveFile(SafeFile.Previous(path), password);

    /// <summary>Returns when everything that was saved lies on the disk.</summary>
    public static void FinishWriting() => writing.Wait();

    /// <param name="twice">So that <see cref="Previous"/> holds the same.</param>
    public void Write(VoSaveWrap record, bool twice = false)
    {
        // A game that still waits to be written is out of date now.
        var notes = JsonFields.TakeNotes(record, Interlocked.Exchange(ref spareNotes, null));
        if (Interlocked.Exchange(ref waiting, new Waiting(notes, twice)) == null)
            writing = writing.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default).Unwrap();
    }

    /// <summary>With <see cref="Previous"/>, after all that waits to be written.</summary>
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

    /// <summary>A file that is damaged, or isn't such a record, is set aside.</summary>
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

    /// <returns>Whether it is over, well or badly.</returns>
    private bool TryWrite(ArrayBufferWriter<byte> game, bool twice, bool isLast)
    {
        try
        {
            // A game that nobody plays is saved again and again, too. The one before it is worth more than a twin.
            if (written == null || !game.WrittenSpan.SequenceEqual(written.WrittenSpan) || !Exists) Write(game.WrittenSpan, twice);
            (spare, written, HasFailed) = (written, game, false);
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
        // What couldn't even be moved when it was read still isn't overwritten.
        if (isInTheWay) SafeFile.SetAside(path, "It couldn't be read");
        isInTheWay = false;
        var content = seal.Close(game);
        for (var left = twice ? 2 : 1; left > 0; left--) SafeFile.Write(path, content, keepPrevious: true);
    }

    private sealed record Waiting(FieldNotes Notes, bool Twice);
}
