namespace KeepTheLamp;

/// <summary>One file with a saved game. It is written in the background, so that no frame waits for the disk.</summary>
[NoScripts]
public sealed class SaveFile(string path, string password)
{
    private static Task writing = Task.CompletedTask;

    private readonly Seal seal = new(password);
    private Waiting? waiting;
    private SaveFile? previous;
    private bool isInTheWay;
    private bool hasFailed;

    static SaveFile() => AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();

    /// <summary>Heard on the game's thread, for each save that fails; true for the first since one succeeded.</summary>
    public static event Action<bool>? Failed;

    public bool Exists => File.Exists(path);

    /// <summary>What this file held before it was last written.</summary>
    public SaveFile Previous => previous ??= new SaveFile(SafeFile.Previous(path), password);

    /// <summary>Returns when everything that was saved lies on the disk.</summary>
    public static void FinishWriting() => writing.Wait();

    /// <param name="twice">So that <see cref="Previous"/> holds the same.</param>
    public void Write(VoSaveWrap record, bool twice = false)
    {
        // A game that still waits to be written is out of date now.
        if (Interlocked.Exchange(ref waiting, new Waiting(JsonFields.Write(record), twice)) == null)
            writing = writing.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default);
    }

    /// <summary>With <see cref="Previous"/>, after all that waits to be written.</summary>
    public void Delete() => writing = writing.ContinueWith(_ =>
    {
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

    private void WriteWaiting()
    {
        var (game, twice) = Interlocked.Exchange(ref waiting, null)!;
        try
        {
            // What couldn't even be moved when it was read still isn't overwritten.
            if (isInTheWay) SafeFile.SetAside(path, "It couldn't be read");
            isInTheWay = false;
            var content = seal.Close(game);
            for (var left = twice ? 2 : 1; left > 0; left--) SafeFile.Write(path, content, keepPrevious: true);
            hasFailed = false;
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            var isNews = !hasFailed;
            hasFailed = true;
            World.Post(() =>
            {
                Log.Warning("The game couldn't be saved: " + fault.Message);
                Failed?.Invoke(isNews);
            });
        }
    }

    private sealed record Waiting(byte[] Game, bool Twice);
}
