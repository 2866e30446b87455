/*
 * Measures how long each kind of building takes to enter and how many faults the survey finds in
 * it. Run opens a logged-in game, leaves it in an empty room and times one large hotel before
 * anything else, so that building bears the one-time costs of the first with rooms. It then goes
 * through the kinds, entering each with fifty seeds, once new and once again, while Measure takes
 * the wall time of each call.
 */
using System.Diagnostics;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Scene;

namespace KeepTheLamp.Bench;

/// <summary>How long each kind of building takes until it can be played, and whether it is sound over many seeds.</summary>
internal static class BuildingBench
{
    private const int Seeds = 50;

    public static void Run()
    {
        using var game = new LoggedInGame();
        game.NewRun().OnDay(30).EnterEmptyRoom();
        // Drawn and thrown away, so that the costs of the very first picture don't fall on the
        // hotel below.
        Screen.Capture();
        Console.WriteLine(
            $"The largest, as the first with any rooms: ready in {Measure(() => game.EnterBuilding("Hotel_3")):F0} ms (target: 300)");
        Console.WriteLine(
            $"Its first picture takes {Measure(() => Screen.Capture()):F0} ms, the next {Measure(() => Screen.Capture()):F0} ms");
        Console.WriteLine("ms until its first frame is over: the first time, median of new ones, median of coming back");
        foreach (var kind in BuildingSurvey.Kinds.Reverse())
        {
            var (fresh, again, faults, chests) = (new List<double>(), new List<double>(), new List<string>(), 0);
            for (var seed = 0; seed < Seeds; seed++)
            {
                Current.Vitals.Refill();
                fresh.Add(Measure(() => game.EnterBuilding(kind, seed)));
                chests += SceneObject.FindAll<SceneChestBox>().Count;
                again.Add(Measure(() => game.Enter(Current.Building!)));
                faults.AddRange(BuildingSurvey.FindFaults(game));
            }
            // The lists keep the order of the seeds, so fresh[0] is seed 0. The chests are divided
            // as integers: 149 in 50 buildings show as 2.
            Console.WriteLine(
                $"{kind,-16}{fresh[0],6:F0}{fresh.Median(),6:F0}{again.Median(),6:F0}   {chests / Seeds,3} chests, {faults.Count} faults");
            foreach (var fault in faults.Distinct()) Console.WriteLine("    " + fault);
        }
    }

    private static double Measure(Action enter)
    {
        var start = Stopwatch.GetTimestamp();
        enter();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
