using SkiaSharp;

namespace KeepTheLamp.Desktop;

/// <summary>What a window shows.</summary>
internal abstract class WindowSurface : IDisposable
{
    private SKSurface? surface;
    private SKSizeI surfaceSize;

    /// <summary>Asks <see cref="Show"/> to wait for the display. Not every driver that agrees does so.</summary>
    public abstract void KeepBeat();

    /// <returns>The canvas of the next picture, with whatever was on it before.</returns>
    public SKCanvas Begin(SKSizeI size)
    {
        if (surface == null || size != surfaceSize)
        {
            surface?.Dispose();
            surfaceSize = size;
            surface = MakeSurface(size);
        }
        return surface.Canvas;
    }

    public abstract void Show();

    public virtual void Dispose() => surface?.Dispose();

    protected abstract SKSurface MakeSurface(SKSizeI size);
}
