using SkiaSharp;

namespace KeepTheLamp.Desktop;

/// <summary>What a window shows.</summary>
internal abstract class WindowSurface : IDisposable
{
    private SKSurface? surface;

    public SKSizeI Size { get; private set; }

    /// <summary>Asks for each picture to be shown for so many of the display's own.</summary>
    /// <returns>True where <see cref="Show"/> will wait for the display.</returns>
    public abstract bool KeepBeat(int beats);

    /// <returns>The canvas of the next picture, with whatever was on it before.</returns>
    public SKCanvas Begin(SKSizeI size)
    {
        if (surface == null || size != Size)
        {
            surface?.Dispose();
            Size = size;
            surface = MakeSurface(size);
        }
        return surface.Canvas;
    }

    public abstract void Show();

    public void Save(string file)
    {
        using var pixels = new SKBitmap(new SKImageInfo(Size.Width, Size.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        surface!.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        using var stream = File.Create(file);
        pixels.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    public virtual void Dispose() => surface?.Dispose();

    protected abstract SKSurface MakeSurface(SKSizeI size);
}
