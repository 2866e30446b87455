/*
 * Runs many lives side by side, each in a process of its own, and prints the results of each kind
 * of player beside the aims. Run pairs players with seeds; Play starts this same program for one
 * pair, saves its diary and reads the Fate from the last line. PrintCurves and SumUp then work on
 * the finished list. The aims are there to be read, and just errors and dead ends set the exit
 * code.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace KeepTheLamp.Bench.Survival;

/// <summary>A beginner and a good player live one <see cref="Life"/> for each seed. They are held against our aims.</summary>
internal static class SurvivalBench
{
    /// <summary>The end of day 3, as the days are counted from 0.</summary>
    private const int FirstDays = 4;

    private const int EarliestVictory = 25, LatestVictory = 35;

    /// <summary>
    /// A missing day compares as false, so whoever never had a gun lowers that share. Health and
    /// house give null for a life that didn't light the city, and Middle leaves it out.
    /// </summary>
    private static readonly (string Name, Func<List<Fate>, string> Figure, string Beginner, string Good)[] curves =
    [
        ("Alive after day 3", fates => Share(fates, fate => fate.Days >= FirstDays), "100 %", "100 %"),
        ("A gun by the end of day 3", fates => Share(fates, fate => fate.FirstGun < FirstDays), "82 %", "82 %"),
        ("First gun, day", fates => Middle(fates, fate => fate.FirstGun), "", ""),
        ("First boss at the door, day", fates => Middle(fates, fate => fate.FirstBoss), "5.4 to 7.5", "5.4 to 7.5"),
        ("Days survived", fates => Middle(fates, fate => fate.Days), "", ""),
        ("City lit without dying once", fates => Share(fates, fate => fate.DayLit(1) != null), "7 %", "96 %"),
        ("  on day", fates => Middle(fates, fate => fate.DayLit(1)), "34 to 36", "21 to 37, half by 28"),
        ("  lowest health on the way, %", fates => Middle(fates, fate => fate.DayLit(1) == null ? null : fate.LowestHealth), "22", "42"),
        ("  level of the house", fates => Middle(fates, fate => fate.DayLit(1) == null ? null : fate.House), "", "9 for whoever builds"),
    ];

    /// <param name="only">One of the two players.</param>
    public static void Run(IEnumerable<int> seeds, string? only, int cities)
    {
        string[] players = only == null ? [Life.Good, Life.Beginner] : [only];
        var diaries = Directory.CreateTempSubdirectory("survival").FullName;
        Console.WriteLine($"The diaries go to {diaries}");

        // A process plays one game at a time, and keeps a second core busy with pictures and sounds.
        var lives = players.SelectMany(player => seeds.Select(seed => new Fate(player, seed)));
        // NoBuffering hands out one life at a time; otherwise a worker could hold several long
        // ones back while others are idle. The results come in no fixed order, so they are picked
        // by player below.
        var fates = Partitioner.Create(lives, EnumerablePartitionerOptions.NoBuffering).AsParallel()
            .WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 2)).Select(life => Play(life, cities, diaries)).ToList();

        foreach (var player in players) PrintCurves(player, fates.FindAll(fate => fate.Player == player), cities);
        var (errors, deadEnds) = (fates.Sum(fate => fate.Errors), fates.Count(fate => fate.IsDeadEnd));
        Console.WriteLine($"\n{string.Join("; ", players.Select(player => SumUp(player, fates)))}; {errors} errors, {deadEnds} dead ends");
        if (errors + deadEnds > 0) Environment.ExitCode = 1;
    }

    private static Fate Play(Fate life, int cities, string diaries)
    {
        var program = Path.ChangeExtension(typeof(Life).Assembly.Location, OperatingSystem.IsWindows() ? "exe" : null);
        var start = new ProcessStartInfo(program, ["life", $"{life.Seed}", life.Player, $"{cities}"]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        // This reads until the output is closed, and so waits for the life to end. Error output
        // isn't redirected and doesn't get into the diary.
        var diary = process.StandardOutput.ReadToEnd();
        File.WriteAllText(Path.Combine(diaries, $"{life.Player}-{life.Seed}.txt"), diary);

        var last = diary.TrimEnd().Split('\n')[^1];
        // A process that broke down before it printed its Fate leaves some other last line. Its
        // player and seed are kept, and it counts as a dead end.
        var fate = last.StartsWith('{') ? JsonSerializer.Deserialize<Fate>(last)! : life with { IsDeadEnd = true, End = "a crash" };
        Console.WriteLine(fate);
        return fate;
    }

    private static void PrintCurves(string player, List<Fate> fates, int cities)
    {
        Console.WriteLine($"\n{player,-32}{"played (middle half, median)",-32}aimed at");
        foreach (var curve in curves)
            Console.WriteLine($"{curve.Name,-32}{curve.Figure(fates),-32}{(player == Life.Good ? curve.Good : curve.Beginner)}");
        for (var city = 2; city <= cities; city++)
        {
            // If 4 of 10 lives lit city 1 and one of them city 2, the line for city 2 says 1 of 4.
            var (reached, lit) = (fates.Count(fate => fate.DayLit(city - 1) != null), fates.Count(fate => fate.DayLit(city) != null));
            Console.WriteLine($"{$"City {city} lit",-32}{lit} of {reached}, on day {Middle(fates, fate => fate.DayLit(city))}");
        }
    }

    private static string SumUp(string player, List<Fate> all)
    {
        var fates = all.FindAll(fate => fate.Player == player);
        // The latest day counts to its end: 35.9 is in time, 36.0 isn't.
        var inTime = fates.Count(fate => fate.DayLit(1) is >= EarliestVictory and < LatestVictory + 1);
        return $"{player}: {fates.Count(fate => fate.Days >= FirstDays)} of {fates.Count} live past day 3, "
            + $"{fates.Count(fate => fate.DayLit(1) != null)} light the city, {inTime} on day {EarliestVictory} to {LatestVictory}";
    }

    /// <summary>
    /// Rounded down, as whole numbers are divided: 2 of 3 gives 200 / 3 = 66 %.
    /// </summary>
    private static string Share(List<Fate> fates, Func<Fate, bool> counts) => $"{100 * fates.Count(counts) / fates.Count} %";

    /// <summary>
    /// Lives without the figure are left out first, so the result speaks for the others alone. Of 8
    /// sorted values it prints those at index 2, 6 and 4; with an even count the median is the
    /// upper of the two in the middle.
    /// </summary>
    private static string Middle(List<Fate> fates, Func<Fate, float?> figure) =>
        fates.Select(figure).OfType<float>().Order().ToList() switch
    {
        [] => "never",
        var all => $"{all[all.Count / 4]:0.0} to {all[all.Count * 3 / 4]:0.0}, {all[all.Count / 2]:0.0}",
    };
}
