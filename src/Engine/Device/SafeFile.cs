namespace KeepTheLamp.Engine;

/// <summary>Files that a player would miss: never half written, and never overwritten because they could not be read.</summary>
public static class SafeFile
{
    public static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);

        var beside = path + ".new";
        using (var file = new FileStream(beside, FileMode.Create))
        {
            using var writer = new StreamWriter(file, leaveOpen: true);
            writer.Write(text);
            writer.Flush();
            file.Flush(flushToDisk: true);
        }
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>What <paramref name="read"/> can't read is set aside under another name, where somebody may still rescue it.</summary>
    /// <returns>None for a file that is absent or was set aside.</returns>
    public static T? Read<T>(string path, Func<string, T> read) where T : class
    {
        if (!File.Exists(path)) return null;

        try
        {
            return read(File.ReadAllText(path));
        }
        catch (FormatException fault)
        {
            var aside = $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss-fff}.unreadable";
            File.Move(path, aside);
            Log.Error($"{fault.Message}. The file is kept as {aside}");
            return null;
        }
    }
}
