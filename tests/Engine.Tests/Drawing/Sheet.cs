using SkiaSharp;

namespace KeepTheLamp.Engine.Tests.Drawing;

/// <summary>A small picture to draw on and to look at; (0, 0) is its lower left, one unit is one pixel.</summary>
public sealed class Sheet : IDisposable
{
    private readonly SKBitmap pixels;
    private readonly SKCanvas canvas;

    public Sheet(int width, int height)
    {
        pixels = new SKBitmap(width, height);
        canvas = new SKCanvas(pixels);
        Painter = new Painter(canvas) { View = new Matrix3x2(1, 0, 0, -1, 0, height) };
    }

    public Painter Painter { get; }

    /// <summary>"#rrggbb" of a pixel, counted from the lower left.</summary>
    public string this[int x, int y]
    {
        get
        {
            var color = pixels.GetPixel(x, pixels.Height - 1 - y);
            return $"#{color.Red:x2}{color.Green:x2}{color.Blue:x2}";
        }
    }

    public void Dispose()
    {
        canvas.Dispose();
        pixels.Dispose();
    }
}
