using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>
/// The real program, from its start to the first picture of a title that can be used. Target: under 1 s once the machine is warm.
/// Needs a display; xvfb-run gives one to a machine without.
/// </summary>
internal static class StartBench
{
    private const int Starts = 7;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("lamp").FullName;
        var seconds = Enumerable.Range(0, Starts).Select(_ => Start(folder)).ToList();
        Directory.Delete(folder, recursive: true);

        Console.WriteLine($"starts: {string.Join(", ", seconds.Select(one => $"{one:0.00}"))} s; the first is a new player's");
        Console.WriteLine($"the title can be used after {seconds.Order().ElementAt(Starts / 2):0.00} s (median)");
    }

    private static double Start(string folder)
    {
        var log = Path.Combine(folder, "log.txt");
        File.Delete(log);
        var watch = Stopwatch.StartNew();
        using var game = Process.Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "KeepTheLamp.dll"), "--data", folder]);
        while (!Read(log).Contains(Desktop.Run.TitleIsThere))
        {
            if (game.WaitForExit(milliseconds: 5)) throw new InvalidOperationException("The game ended before its title was there.");
        }
        var seconds = watch.Elapsed.TotalSeconds;
        game.Kill();
        game.WaitForExit();
        return seconds;
    }

    private static string Read(string log)
    {
        if (!File.Exists(log)) return "";
        using var file = new FileStream(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        return new StreamReader(file).ReadToEnd();
    }
}
