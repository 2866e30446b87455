using System.Text;

namespace KeepTheLamp.Desktop;

/// <summary>
/// Writes the log to a file, beside that of the run before. The console shows only warnings and errors. When the file can't be written, the
/// game goes on without it.
/// </summary>
internal sealed class LogFile : IDisposable
{
    // In bytes. An error in every frame must not fill the disk.
    private const long LargestSize = 20 << 20;

    private readonly Lock turn = new();
    private readonly FileStream? file;
    private long size;

    public LogFile(string path)
    {
        Path = path;
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            if (File.Exists(path)) File.Move(path, SafeFile.Previous(path), overwrite: true);
            file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            Complain("There will be no log: " + fault.Message);
        }

        Log.Received.Add(Write);
        AppDomain.CurrentDomain.UnhandledException += WriteLastWords;
    }

    public string Path { get; }

    public void WriteCrash(Exception fault) => Append($"{Clock.UtcNow:u} Crash: {fault}");

    public void Dispose()
    {
        Log.Received.Remove(Write);
        AppDomain.CurrentDomain.UnhandledException -= WriteLastWords;
        file?.Dispose();
    }

    private void WriteLastWords(object sender, UnhandledExceptionEventArgs end) => WriteCrash((Exception)end.ExceptionObject);

    private void Write(LogMessage message)
    {
        if (size > LargestSize) return;
        Append($"{Clock.UtcNow:u} {message.Kind}: {message.Text}");
        if (message.Kind == LogKind.Info) return;

        Complain(message.Text);
        if (message.Stack != "") Append(message.Stack);
    }

    private void Append(string line) => Try(() =>
    {
        var bytes = Encoding.UTF8.GetBytes(line + Environment.NewLine);
        size += bytes.Length;
        file?.Write(bytes);
    });

    private void Complain(string line) => Try(() => Console.Error.WriteLine(line));

    private void Try(Action write)
    {
        try
        {
            lock (turn) write();
        }
        catch (Exception fault) when (SafeFile.IsRefusal(fault))
        {
            // A log that can't be written can't be reported in the log. When the game can't be saved either, the player is told.
        }
    }
}
