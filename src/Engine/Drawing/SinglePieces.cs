using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws pieces one by one where there is no graphics card. Skia then fills them ten to a hundred times faster than the
/// triangles that suit a card.
/// </summary>
internal sealed class SinglePieces(SKCanvas canvas)
{
    private readonly SKPaint paint = new();
    private SKColor lastTint;
    private SKColorFilter? tinting;

    /// <param name="a">The corners go round from the upper left, and opposite sides are parallel.</param>
    /// <param name="page">None for a plain piece.</param>
    public void Draw(Vector2 a, Vector2 b, Vector2 d, SKImage? page, Vector2 sourceMin, Vector2 sourceMax, SKColor color)
    {
        var (width, height) = (Vector2.Distance(a, b), Vector2.Distance(a, d));
        if (width == 0 || height == 0) return;

        var (right, down) = ((b - a) / width, (d - a) / height);
        canvas.SetMatrix(new SKMatrix(right.X, down.X, a.X, right.Y, down.Y, a.Y, 0, 0, 1));
        if (page == null)
        {
            paint.Color = color;
            paint.ColorFilter = null;
            canvas.DrawRect(0, 0, width, height, paint);
            return;
        }
        paint.Color = SKColors.White.WithAlpha(color.Alpha);
        paint.ColorFilter = Tint(color.WithAlpha(255));
        canvas.DrawImage(page, new SKRect(sourceMin.X, sourceMin.Y, sourceMax.X, sourceMax.Y), new SKRect(0, 0, width, height),
            new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private SKColorFilter? Tint(SKColor tint)
    {
        if (tint == SKColors.White) return null;
        if (tinting != null && tint == lastTint) return tinting;
        tinting?.Dispose();
        lastTint = tint;
        return tinting = SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
    }
}
