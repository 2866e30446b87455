using KeepTheLamp.Engine.Tests;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>What the benches draw on: the graphics card, as the window does, if this machine has one.</summary>
internal static class BenchSurface
{
    static BenchSurface()
    {
        if (GraphicsCard.Context == null) Console.WriteLine("This machine has no OpenGL, so these are the numbers of the slower way.");
    }

    public static SKSurface Make(int width = 1280, int height = 720)
    {
        var size = new SKImageInfo(width, height);
        return GraphicsCard.Context is { } card ? SKSurface.Create(card, budgeted: true, size) : SKSurface.Create(size);
    }

    /// <summary>Returns when all that was recorded is drawn.</summary>
    public static void FinishDrawing() => GraphicsCard.Context?.Flush(submit: true, synchronous: true);
}
