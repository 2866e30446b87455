using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>
/// Reads and writes files that a player would miss. They are never half written, and one that can't be read is kept under another name.
/// </summary>
[NoScripts]
public static class SafeFile
{
    public static void Write(string path, string text, bool keepPrevious = false) =>
        Write(path, Encoding.UTF8.GetBytes(text), keepPrevious);

    /// <param name="keepPrevious">What the file held until now stays as <see cref="Previous"/>, to fall back on.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool keepPrevious = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);

        var beside = path + ".new";
        using (var file = new FileStream(beside, FileMode.Create))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (keepPrevious && File.Exists(path)) File.Replace(beside, path, Previous(path));
        else File.Move(beside, path, overwrite: true);
        FlushName(path);
    }

    public static string Previous(string path) => path + ".old";

    /// <summary>
    /// Whether an exception says that the system refuses to read or write: the disk is full, the folder is protected, another program uses
    /// the file.
    /// </summary>
    public static bool IsRefusal(Exception fault) => fault is IOException or UnauthorizedAccessException;

    /// <summary>What <paramref name="read"/> can't read is set aside under another name, where somebody may still rescue it.</summary>
    /// <returns>Null for a file that doesn't exist or was set aside.</returns>
    public static T? Read<T>(string path, Func<string, T> read) where T : class => Read(path, File.ReadAllText, read);

    /// <inheritdoc cref="Read{T}"/>
    public static T? ReadBytes<T>(string path, Func<byte[], T> read) where T : class => Read(path, File.ReadAllBytes, read);

    public static void SetAside(string path, string reason)
    {
        var aside = $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss-fff}.unreadable";
        File.Move(path, aside);
        Log.Error($"{reason}. The file is kept as {aside}");
    }

    private static T? Read<TContent, T>(string path, Func<string, TContent> load, Func<TContent, T> read) where T : class
    {
        if (!File.Exists(path)) return null;

        try
        {
            return read(load(path));
        }
        catch (FormatException fault)
        {
            SetAside(path, fault.Message);
            return null;
        }
    }

    /// <summary>
    /// A journalling file system stores a new name with the next flush of the file. Without one, a power cut may undo the renaming.
    /// </summary>
    private static void FlushName(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Write);
        file.Flush(flushToDisk: true);
    }
}
