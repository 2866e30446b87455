using KeepTheLamp.Engine.Tests;
using SkiaSharp;

namespace KeepTheLamp.Bench;

/// <summary>The graphics card, on which the benches draw as the window does, if this machine has one.</summary>
internal static class Card
{
    static Card()
    {
        if (GraphicsCard.Context == null) Console.WriteLine("This machine has no OpenGL, so these are the numbers of the slower way.");
    }

    public static SKSurface NewSurface(int width = 1280, int height = 720)
    {
        var size = new SKImageInfo(width, height);
        return GraphicsCard.Context is { } card ? SKSurface.Create(card, budgeted: true, size) : SKSurface.Create(size);
    }

    /// <summary>Returns when all that was recorded is drawn.</summary>
    public static void Finish() => GraphicsCard.Context?.Flush(submit: true, synchronous: true);
}
