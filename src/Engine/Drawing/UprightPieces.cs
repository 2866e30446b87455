using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws upright pieces where there is no graphics card. Skia then fills rectangles ten to a hundred times faster than the
/// triangles that suit a card.
/// </summary>
internal sealed class UprightPieces(SKCanvas canvas) : IDisposable
{
    private readonly SKPaint paint = new();
    private readonly bool hasCard = canvas.Context is not null;
    private SKColor lastTint;
    private SKColorFilter? tinting;

    /// <summary>Whether it takes the piece; the corners go round from the upper left.</summary>
    public bool Suits(Vector2 a, Vector2 b, Vector2 c, Vector2 d) =>
        !hasCard && a.X == d.X && b.X == c.X && a.Y == b.Y && c.Y == d.Y && b.X > a.X && d.Y > a.Y;

    public void Fill(Vector2 min, Vector2 max, SKColor color)
    {
        paint.Color = color;
        paint.ColorFilter = null;
        canvas.ResetMatrix();
        canvas.DrawRect(min.X, min.Y, max.X - min.X, max.Y - min.Y, paint);
    }

    public void Draw(SKImage page, Vector2 sourceMin, Vector2 sourceMax, Vector2 min, Vector2 max, SKColor color)
    {
        paint.Color = SKColors.White.WithAlpha(color.Alpha);
        paint.ColorFilter = Tint(color.WithAlpha(255));
        canvas.ResetMatrix();
        canvas.DrawImage(page, new SKRect(sourceMin.X, sourceMin.Y, sourceMax.X, sourceMax.Y), new SKRect(min.X, min.Y, max.X, max.Y),
            new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    public void Dispose()
    {
        tinting?.Dispose();
        paint.Dispose();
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
