using SkiaSharp;

namespace KeepTheLamp.Engine.Tests.Drawing;

/// <summary>A small picture on which tests draw, to check its pixels. (0, 0) is the lower left, one unit is one pixel.</summary>
internal sealed class Sheet : IDisposable
{
    private readonly SKSurface surface;
    private readonly int height;

    /// <param name="card">Draws on a graphics card, as a window does.</param>
    public Sheet(int width, int height, GRContext? card = null) : this(width, height, card, null) { }

    public Sheet(int width, int height, Atlas atlas) : this(width, height, null, atlas) { }

    private Sheet(int width, int height, GRContext? card, Atlas? atlas)
    {
        this.height = height;
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888);
        surface = card == null ? SKSurface.Create(info) : SKSurface.Create(card, true, info);
        surface.Canvas.Clear(SKColors.Black);
        Painter = new Painter(surface.Canvas, atlas ?? Atlas.For(surface.Canvas)) { View = new Matrix3x2(1, 0, 0, -1, 0, height) };
        Painter.BeginFrame();
    }

    public Painter Painter { get; }

    public SKCanvas Canvas => surface.Canvas;

    /// <summary>The colour of a pixel as "#rrggbb", counted from the lower left.</summary>
    public string this[int x, int y]
    {
        get
        {
            using var pixels = Read();
            var color = pixels.GetPixel(x, height - 1 - y);
            return $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}";
        }
    }

    /// <summary>How different two pictures are: 0 for the same, 1 for black and white.</summary>
    public static float Difference(SKBitmap one, SKBitmap other)
    {
        var (a, b) = (one.Bytes, other.Bytes);
        return a.Zip(b, (x, y) => MathF.Abs(x - y)).Sum() / a.Length / 255;
    }

    public SKBitmap Read()
    {
        Painter.Flush();
        using var picture = surface.Snapshot();
        using var pixels = picture.ToRasterImage();
        return SKBitmap.FromImage(pixels);
    }

    public void Dispose() => surface.Dispose();
}
