using SkiaSharp;

namespace KeepTheLamp.Desktop;

/// <summary>What a window shows.</summary>
internal abstract class WindowSurface : IDisposable
{
    private SKSurface? surface;
    private SKSizeI surfaceSize;

    /// <summary>Asks for each picture to be shown for so many of the display's own.</summary>
    /// <returns>True where <see cref="Show"/> will wait for the display.</returns>
    public abstract bool KeepBeat(int beats);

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
