namespace KeepTheLamp;

/// <summary>One file with a saved game. It is written behind the game's back, so that no frame waits for the disk.</summary>
[NoScripts]
public sealed class SaveFile(string path, string password)
{
    private static Task writing = Task.CompletedTask;

    private readonly Seal seal = new(password);
    private byte[]? waiting;
    private bool isInTheWay;
    private bool hasFailed;

    static SaveFile() => AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();

    /// <summary>Heard on the game's thread, once for each time that saving begins to fail.</summary>
    public static event Action? Failed;

    public bool Exists => File.Exists(path);

    /// <summary>Returns when everything that was saved lies on the disk.</summary>
    public static void FinishWriting() => writing.Wait();

    public void Write(VoSaveWrap record)
    {
        // A game that still waits to be written is out of date now.
        if (Interlocked.Exchange(ref waiting, JsonFields.Write(record)) == null) writing = writing.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default);
    }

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
        catch (Exception fault) when (IsRefusal(fault))
        {
            Log.Error(fault.Message);
            isInTheWay = true;
            return false;
        }
    }

    private void WriteWaiting()
    {
        var game = Interlocked.Exchange(ref waiting, null)!;
        try
        {
            // What couldn't even be moved when it was read still isn't overwritten.
            if (isInTheWay) SafeFile.SetAside(path, "It couldn't be read");
            isInTheWay = false;
            SafeFile.Write(path, seal.Close(game));
            hasFailed = false;
        }
        catch (Exception fault) when (IsRefusal(fault))
        {
            var isNews = !hasFailed;
            hasFailed = true;
            World.Post(() =>
            {
                Log.Warning("The game couldn't be saved: " + fault.Message);
                if (isNews) Failed?.Invoke();
            });
        }
    }

    /// <summary>The disk is full, the folder can't be written, another program holds the file.</summary>
    private static bool IsRefusal(Exception fault) => fault is IOException or UnauthorizedAccessException;
}
