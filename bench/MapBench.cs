using System.Diagnostics;
using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.WorldMap;

namespace KeepTheLamp.Bench;

/// <summary>What a frame of the map costs while it glides under the fog. What the graphics card then does is not counted.</summary>
public static class MapBench
{
    private const int Frames = 60;

    public static void Run()
    {
        using var game = new LoggedInGame();
        using var surface = BenchSurface.Make();
        game.NewRun().OpenMap(new(9, 9)).Step(4);
        for (var round = 0; round < 6; round++)
        {
            var key = round % 2 == 0 ? Key.D : Key.A;
            game.Hold(key);
            var step = Measure(() => World.Step(1 / 60f));
            var draw = Measure(() => Screen.DrawMoving(surface.Canvas, App.ScreenSize));
            BenchSurface.FinishDrawing();
            game.Release(key);
            Console.WriteLine($"step: {step}; drawing: {draw}");
        }
    }

    private static string Measure(Action frame)
    {
        var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        for (var i = 0; i < Frames; i++) frame();
        var garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        return $"{Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames:0.00} ms, {garbage / Frames} bytes";
    }
}
