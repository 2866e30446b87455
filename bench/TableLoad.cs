using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>How long the start waits for the tables. The first reading counts: later ones are warm.</summary>
public static class TableLoad
{
    public static void Run()
    {
        var folder = Path.Combine(ContentFolder.Locate(), "Tables");
        var documents = Directory.GetFiles(folder).ToDictionary(file => Path.GetFileNameWithoutExtension(file), File.ReadAllText);

        for (var i = 1; i <= 3; i++)
        {
            var watch = Stopwatch.StartNew();
            ConfigTables.Load(name => documents[name]);
            Console.WriteLine($"reading {i}: {watch.ElapsedMilliseconds} ms");
        }
    }
}
