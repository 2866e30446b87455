using System.Diagnostics;
using KeepTheLamp.Tests;

namespace KeepTheLamp.Bench;

/// <summary>
/// A game that ends as soon as its first scene begins, by when the first picture has long been seen. Target: under 1.5 s once
/// the machine is warm. Needs a display; xvfb-run gives one to a machine without. Before that, without a window and with
/// nothing compiled yet, the way from the first scene through tables and login to the title. Target: under 3 s.
/// </summary>
internal static class StartBench
{
    public static void Run()
    {
        var toTitle = Stopwatch.StartNew();
        using (new LoggedInGame()) Console.WriteLine($"first scene to title: {toTitle.Elapsed.TotalSeconds:0.00} s");

        for (var i = 1; i <= 5; i++)
        {
            var folder = Directory.CreateTempSubdirectory("lamp").FullName;
            var watch = Stopwatch.StartNew();
            string[] words = [Path.Combine(AppContext.BaseDirectory, "KeepTheLamp.dll"), "--data", folder, "--picture", Path.Combine(folder, "first.png"), "--after", "0"];
            using (var game = Process.Start("dotnet", words)) game.WaitForExit();
            Console.WriteLine($"start {i}: {watch.Elapsed.TotalSeconds:0.00} s");
            Directory.Delete(folder, recursive: true);
        }
    }
}
