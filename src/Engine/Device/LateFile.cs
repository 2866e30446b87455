namespace KeepTheLamp.Engine;

/// <summary>A file that is written behind the game's back, so that no frame waits for the disk. Of several versions the last one counts.</summary>
[NoScripts]
public sealed class LateFile(string path)
{
    private static Task writing = Task.CompletedTask;

    private string? waiting;
    private bool hasFailed;

    static LateFile() => AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();

    /// <summary>Returns when everything lies on the disk.</summary>
    public static void FinishWriting() => writing.Wait();

    public void Write(string text)
    {
        if (Interlocked.Exchange(ref waiting, text) == null) writing = writing.ContinueWith(_ => WriteWaiting(), TaskScheduler.Default);
    }

    /// <inheritdoc cref="SafeFile.Read{T}"/>
    public T? Read<T>(Func<string, T> read) where T : class
    {
        FinishWriting();
        return SafeFile.Read(path, read);
    }

    private void WriteWaiting()
    {
        try
        {
            SafeFile.Write(path, Interlocked.Exchange(ref waiting, null)!);
            hasFailed = false;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Once is enough: a full disk stays full for a while.
            if (!hasFailed) World.Post(() => Log.Error($"\"{path}\" couldn't be written: {fault.Message}"));
            hasFailed = true;
        }
    }
}
