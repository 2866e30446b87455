using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>How long the start waits for the tables. The first reading counts: later ones are warm.</summary>
public static class TableLoad
{
    private static readonly Dictionary<string, string> documents = Directory
        .GetFiles(Path.Combine(ContentFolder.Locate(), "Tables"))
        .ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);

    public static void Load() => ConfigTables.Load(name => documents[name]);

    public static void Run()
    {
        for (var i = 1; i <= 3; i++)
        {
            var watch = Stopwatch.StartNew();
            Load();
            Console.WriteLine($"reading {i}: {watch.ElapsedMilliseconds} ms");
        }
    }
}
