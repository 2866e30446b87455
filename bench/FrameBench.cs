/*
 * Plays two stretches of the real game and records what each frame costs this thread.
 * SearchABuilding lets the bot travel and clear a building, and HoldTheLastNight steps through a
 * defence; both pass their game to Watch, which hooks into its steps. From then on each step sets
 * the start figures and ends in Draw, which draws and adds a Frame to the shared list. Report
 * reads that list when both games are over, and sets the exit code.
 */
using System.Runtime;
using KeepTheLamp.Desktop;
using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Modes.Defence;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>
/// The bot crosses the map, empties a building and holds the last night, and every frame is drawn. A window shows a frame
/// for one beat of the display or for two: the usual one takes one, and after loading none should need more than two.
/// </summary>
internal sealed class FrameBench(SKCanvas canvas)
{
    private const double Beat = 1000 / 60.0;
    private const int FramesOfLoading = 10, WorstShown = 8;
    private const float CalmOfTheNight = 45, SecondsOfTheNight = 30;
    private const string Axe = "Item4005";

    private readonly List<Frame> frames = new(20_000);
    /// <summary>
    /// Taken as a step begins and read in Draw when it has ended, so they belong to the frame in
    /// progress.
    /// </summary>
    private double start, compiled, collected;
    private int framesInScene;

    /// <summary>Milliseconds of this thread alone. What the card does with the recording is not in them.</summary>
    private readonly record struct Frame(string Scene, double Step, double Recording, string Doing)
    {
        public double Whole => Step + Recording;
    }

    /// <summary>
    /// Both this and the collector's figure are totals that only grow, so Draw uses differences.
    /// This one counts the current thread, the collector's the pauses of the whole process.
    /// </summary>
    private static double Compiling => JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;

    private static double Collecting => GC.GetTotalPauseDuration().TotalMilliseconds;

    public static void Run()
    {
        var size = new SKImageInfo(1280, 720);
        using var surface = GraphicsCard.Context is { } card ? SKSurface.Create(card, true, size) : SKSurface.Create(size);
        HeadStart.Prepare();
        var bench = new FrameBench(surface.Canvas);
        bench.SearchABuilding();
        bench.HoldTheLastNight();
        bench.Report();
    }

    private void SearchABuilding()
    {
        using var game = new LoggedInGame();
        Rehearsal.Run(canvas);
        game.NewRun().Named().Carrying(Axe).Enter(GlobalConfig.SCENE_MAP);
        var bot = Watch(game);
        bot.Dress();
        bot.TravelTo(Sight.Map.allBuildingVoList.Where(building => !building.isSetAsSafeHouse).MinBy(Travelling.StepsTo)!);
        bot.ClearBuilding();
    }

    private void HoldTheLastNight()
    {
        using var game = new LoggedInGame();
        // The last checkpoint's night. Its first 45 seconds pass before Watch is called, so they
        // are neither drawn nor counted.
        game.BeforeNight(DefendConfig.Instance.checkpoint.Length).EnterNight().Step(CalmOfTheNight);
        Watch(game);
        game.Step(SecondsOfTheNight);
    }

    /// <summary>
    /// Must be called before the steps that are to be measured. The bot it returns also supplies
    /// the diary from which Draw tells what was going on, even where nobody uses it to play.
    /// </summary>
    private Bot Watch(LoggedInGame game)
    {
        var bot = new Bot(game);
        framesInScene = 0;
        Scenes.Loaded += _ => framesInScene = 0;
        game.Stepping += () => (start, compiled, collected) = (ThreadClock.Milliseconds, Compiling, Collecting);
        game.Stepped += () => Draw(bot);
        return bot;
    }

    private void Draw(Bot bot)
    {
        var stepped = ThreadClock.Milliseconds;
        Screen.DrawMoving(canvas, App.ScreenSize);
        var recording = ThreadClock.Milliseconds - stepped;
        // Wiped before the card gets to it: what stands in for one would take longer than all the rest.
        canvas.Clear();
        GraphicsCard.Context?.Flush(submit: true, synchronous: true);
        // The first ten frames after each loading, and all of the loading scene, are drawn but not
        // recorded. The count goes up in either case, as it comes first in the condition.
        if (framesInScene++ < FramesOfLoading || Scenes.Current == GlobalConfig.SCENE_LOADING) return;

        // Only frames over half a beat, about 8.3 ms, get an explanation. Report lists single
        // frames above the same limit, so none is printed without one; change both together.
        var doing = stepped - start + recording <= Beat / 2 ? ""
            : $"{Compiling - compiled:0} compiling, {Collecting - collected:0} collecting; {bot.Diary.LastSteps.Split(':')[^1].Trim()}";
        frames.Add(new Frame(Scenes.Current, stepped - start, recording, doing));
    }

    private void Report()
    {
        foreach (var scene in frames.GroupBy(frame => frame.Scene))
        {
            var sorted = scene.OrderByDescending(frame => frame.Whole).ToList();
            // The list runs from slowest to fastest, but its middle is the median all the same.
            var usual = sorted[sorted.Count / 2].Whole;
            Console.WriteLine($"{scene.Key}: {sorted.Count} frames, usually {usual:0.0} ms; {Over(sorted, 2 * usual)} take twice that, "
                + $"{Over(sorted, Beat)} more than a beat");
            foreach (var frame in sorted.Take(WorstShown).Where(frame => frame.Whole > Beat / 2))
                Console.WriteLine($"  step {frame.Step,5:0.0} + recording {frame.Recording,5:0.0} ms, {frame.Doing}");
        }
        // Two beats are about 33.3 ms. A single frame above that in either game makes the whole
        // run fail.
        var late = Over(frames, 2 * Beat);
        Console.WriteLine($"{frames.Count} frames, the longest {frames.Max(frame => frame.Whole):0.0} ms; {late} take more than two beats");
        if (late > 0) Environment.ExitCode = 1;

        static int Over(List<Frame> frames, double milliseconds) => frames.Count(frame => frame.Whole > milliseconds);
    }
}
