namespace KeepTheLamp.Engine;

/// <summary>Reads the lines of a patch or score. Each is one statement; comments begin with "#".</summary>
internal static class SoundText
{
    /// <exception cref="FormatException">What <paramref name="read"/> threw, with file and line before it.</exception>
    public static void ReadLines(string file, string text, Action<string> read)
    {
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i].Trim();
            if (line.Length == 0 || line.StartsWith('#')) continue;

            try
            {
                read(line);
            }
            catch (FormatException fault)
            {
                throw new FormatException($"{file}, line {i + 1}: {fault.Message}", fault);
            }
        }
    }
}
