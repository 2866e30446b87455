using KeepTheLamp.Engine.Tests;
using SkiaSharp;

namespace KeepTheLamp.Bench.Soak;

/// <summary>Draws as the window does: on the graphics card where there is one, and on a new surface after a change of size.</summary>
internal sealed class Display(MemoryWatch memory) : IDisposable
{
    private SKSurface? surface;
    private Vector2 size;

    public int Frames { get; private set; }

    public void Draw()
    {
        if (surface == null || size != App.ScreenSize)
        {
            surface?.Dispose();
            size = App.ScreenSize;
            surface = BenchSurface.Make((int)size.X, (int)size.Y);
        }
        Frames++;
        try
        {
            Screen.DrawMoving(surface.Canvas, size);
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
        }
        BenchSurface.FinishDrawing();
        memory.AfterPicture();
    }

    public void Dispose() => surface?.Dispose();
}
