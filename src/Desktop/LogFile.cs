namespace KeepTheLamp.Desktop;

/// <summary>
/// Keeps what this run of the program logged, and what the one before did. The console gets only what somebody should act on.
/// </summary>
internal sealed class LogFile : IDisposable
{
    // A fault that comes back in every frame must not fill the disk.
    private const long LargestSize = 20 << 20;

    private readonly FileStream stream;
    private readonly TextWriter file;

    public LogFile(string path)
    {
        Path = path;
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        if (File.Exists(path)) File.Move(path, path + ".old", overwrite: true);
        stream = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read);
        file = TextWriter.Synchronized(new StreamWriter(stream) { AutoFlush = true });

        Log.Received += Write;
        AppDomain.CurrentDomain.UnhandledException += WriteLastWords;
    }

    public string Path { get; }

    public void WriteCrash(Exception fault) => file.WriteLine($"{Clock.UtcNow:u} Crash: {fault}");

    public void Dispose()
    {
        Log.Received -= Write;
        AppDomain.CurrentDomain.UnhandledException -= WriteLastWords;
        file.Dispose();
    }

    private void WriteLastWords(object sender, UnhandledExceptionEventArgs end) => WriteCrash((Exception)end.ExceptionObject);

    private void Write(LogMessage message)
    {
        if (stream.Position > LargestSize) return;
        file.WriteLine($"{Clock.UtcNow:u} {message.Kind}: {message.Text}");
        if (message.Kind == LogKind.Info) return;

        Console.Error.WriteLine(message.Text);
        if (message.Stack != "") file.WriteLine(message.Stack);
    }
}
