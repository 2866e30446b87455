using SkiaSharp;

namespace KeepTheLamp.Desktop;

/// <summary>The picture of a window: gives a canvas for the next one, and shows it.</summary>
internal abstract class WindowSurface : IDisposable
{
    private SKSurface? surface;
    private SKSizeI surfaceSize;

    /// <summary>Makes <see cref="Show"/> wait for the display. Some drivers agree to that, but don't do it.</summary>
    public abstract void KeepBeat();

    /// <returns>The canvas for the next picture. Old pictures may still be on it.</returns>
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
