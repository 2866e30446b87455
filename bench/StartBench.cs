using System.Diagnostics;

namespace KeepTheLamp.Bench;

/// <summary>
/// From typing "./play" to the first picture of a title that can be used. Target: under 1 s once the machine is warm.
/// Needs a display; xvfb-run gives one to a machine without.
/// </summary>
internal static class StartBench
{
    private const int Starts = 7;
    private const double MostSeconds = 1;

    public static void Run()
    {
        var folders = Directory.CreateTempSubdirectory("lamp").FullName;
        // The first start builds the game.
        Start(Path.Combine(folders, "builder"));
        var seconds = Enumerable.Range(0, Starts).Select(_ => Start(Path.Combine(folders, "player"))).ToList();
        Directory.Delete(folders, recursive: true);

        Console.WriteLine($"starts: {string.Join(", ", seconds.Select(one => $"{one:0.00}"))} s; the first is a new player's");
        Console.WriteLine($"the title can be used after {seconds.Median():0.00} s (median)");
        if (seconds.Median() >= MostSeconds) Environment.ExitCode = 1;
    }

    private static double Start(string folder)
    {
        var log = Path.Combine(folder, "log.txt");
        Directory.CreateDirectory(folder);
        File.Delete(log);
        var play = Path.Combine(ContentFolder.Locate(), "../play");
        var watch = Stopwatch.StartNew();
        // After its picture the game leaves in order, as it does for a player.
        using var game = Process.Start(play, ["--data", folder, "--picture", Path.Combine(folder, "title.png"), "--after", "2"]);
        while (!Read(log).Contains(Desktop.Run.TitleIsThere))
        {
            if (game.WaitForExit(milliseconds: 5)) throw new InvalidOperationException("The game ended before its title was there.");
        }
        var seconds = watch.Elapsed.TotalSeconds;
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
