using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench;

/// <summary>The sixteen defence nights, each with the house and the cannons that it suggests.</summary>
internal static class NightBench
{
    private const int FramesOfASample = 8, FramesBetweenSamples = 197;

    private static int Last => DefendConfig.Instance.checkpoint.Length;

    /// <summary>
    /// A porter should win most of them, somebody who only watches should lose the later ones, and every night has to end.
    /// </summary>
    /// <param name="only">One night, or 0 for all.</param>
    public static void Play(IEnumerable<int> seeds, int only)
    {
        var (carried, watched, played) = (0, 0, 0);
        for (var night = Math.Max(1, only); played == 0 || (only == 0 && night <= Last); night++)
        {
            var porter = seeds.Select(seed => Play(night, seed, carries: true)).ToList();
            var idler = seeds.Select(seed => Play(night, seed, carries: false)).ToList();
            Console.WriteLine($"Night {night,2}  carrying: {string.Join(", ", porter.Select(run => run.Story))}");
            Console.WriteLine($"          watching: {string.Join(", ", idler.Select(run => run.Story))}");
            carried += porter.Count(run => run.IsWon);
            watched += idler.Count(run => run.IsWon);
            played += porter.Count;
        }
        Console.WriteLine($"Of {played} nights {carried} were won by carrying, {watched} by watching");
    }

    /// <summary>What a frame of the last night costs, by the size of the crowd. Only the porches have shells, so that it grows.</summary>
    public static void Frames()
    {
        using var surface = BenchSurface.Make();
        using var game = new LoggedInGame() { ShowsNewPacks = true };
        Rehearsal.Run(surface.Canvas);
        game.BeforeNight(Last).EnterNight();
        var dryCannons = Sight.All<SceneWeaponStuff>().Where(cannon => cannon.platformId > 2);
        foreach (var cannon in dryCannons) cannon.Bullet = 0;

        var frames = new List<(int Crowd, double Step, double Recording, long Garbage, int DrawCalls)>();
        while (!Nights.Night.IsFinish)
        {
            var (garbage, start) = (GC.GetAllocatedBytesForCurrentThread(), ThreadClock.Milliseconds);
            World.Step(1 / 50f);
            var stepped = ThreadClock.Milliseconds;
            var place = Time.FrameCount % FramesBetweenSamples;
            if (place > FramesOfASample) continue;

            Screen.DrawMoving(surface.Canvas, App.ScreenSize);
            garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
            // The first picture of a sample catches up with all that has changed since the last one.
            if (place > 0)
                frames.Add((Nights.Night.zombieList.Count, stepped - start, ThreadClock.Milliseconds - stepped, garbage, Screen.DrawCalls));
            BenchSurface.FinishDrawing();
        }
        foreach (var crowd in frames.GroupBy(frame => frame.Crowd / 25 * 25).OrderBy(crowd => crowd.Key))
        {
            Console.WriteLine($"from {crowd.Key,3} zombies: step {crowd.Select(frame => frame.Step).Median():0.00} ms "
                + $"({crowd.Max(frame => frame.Step):0.0} at worst), "
                + $"recording {crowd.Select(frame => frame.Recording).Median():0.00} ms, "
                + $"{crowd.Select(frame => frame.DrawCalls).Median()} draw calls, "
                + $"{crowd.Select(frame => frame.Garbage).Median()} bytes of garbage "
                + $"({crowd.Average(frame => frame.Garbage):0} on average)");
        }
    }

    private static (bool IsWon, string Story) Play(int night, int seed, bool carries)
    {
        using var game = new LoggedInGame() { ShowsNewPacks = true };
        game.BeforeNight(night);
        Dice.Seed(seed);
        game.EnterNight();
        var (bot, start) = (new Bot(game), Time.Now);
        try
        {
            bot.Defend(carries);
        }
        catch (Exception failure)
        {
            Environment.ExitCode = 1;
            return (false, $"NO END: {failure.Message}");
        }
        var (result, isWon) = (Nights.Night.GetStatisticsData(), Nights.Night.IsWin);
        var detail = isWon ? $"house {result.houseBroke * 100:0} %" : $"{Nights.Night.ZombieLeft} left";
        return (isWon, $"{(isWon ? "won" : "lost")} in {Time.Now - start:0} s ({detail}, {bot.Diary.Count("supplies")} errands)");
    }
}
