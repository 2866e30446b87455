using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>What a frame costs at home, in the smallest house and in the largest, at night with all lights on.</summary>
internal static class HomeBench
{
    private const int Frames = 200;

    public static void Run()
    {
        using var surface = BenchSurface.Make();
        foreach (var level in new[] { 1, 10 })
        {
            using var game = new LoggedInGame();
            game.NewRun().LivingAtLevel(level).OnDay(1, hour: 22).EnterSafeHouse();
            game.PutHeroAt(SceneMgr.Instance.StartPos + new Vector2(12, 0)).Step(2);
            new Bot(game).AnswerDialogs();

            var frames = Enumerable.Range(0, Frames).Select(_ => Measure(surface.Canvas)).ToList();
            Console.WriteLine($"Level {level,2}: step {frames.Select(frame => frame.Step).Median():0.00} ms, "
                + $"recording {frames.Select(frame => frame.Recording).Median():0.00} ms, "
                + $"{frames.Select(frame => frame.Garbage).Median()} bytes of garbage");
        }
    }

    private static (double Step, double Recording, long Garbage) Measure(SKCanvas canvas)
    {
        var (garbage, start) = (GC.GetAllocatedBytesForCurrentThread(), ThreadClock.Milliseconds);
        World.Step(1 / 60f);
        var stepped = ThreadClock.Milliseconds;
        Screen.DrawMoving(canvas, App.ScreenSize);
        var frame = (stepped - start, ThreadClock.Milliseconds - stepped, GC.GetAllocatedBytesForCurrentThread() - garbage);
        BenchSurface.FinishDrawing();
        return frame;
    }
}
