using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws pieces one by one where there is no graphics card. Skia then fills them ten to a hundred times faster than the
/// triangles that suit a card.
/// </summary>
internal sealed class SinglePieces(SKCanvas canvas)
{
    private const int MostTints = 256;

    private readonly SKPaint paint = new();
    private readonly Dictionary<SKColor, SKColorFilter> tints = [];

    /// <param name="corners">The corners of one piece in a circle, from the upper left. Opposite sides are parallel.</param>
    /// <param name="source">The same corners in the texture; a plain piece has a single point there.</param>
    public void Draw(SKImage texture, ReadOnlySpan<SKPoint> corners, ReadOnlySpan<SKPoint> source, SKColor color)
    {
        var (width, height) = (SKPoint.Distance(corners[0], corners[1]), SKPoint.Distance(corners[0], corners[3]));
        if (width == 0 || height == 0) return;

        var (across, down) = (corners[1] - corners[0], corners[3] - corners[0]);
        canvas.SetMatrix(
            new SKMatrix(across.X / width, down.X / height, corners[0].X, across.Y / width, down.Y / height, corners[0].Y, 0, 0, 1));
        var area = new SKRect(0, 0, width, height);
        if (source[0] == source[2])
        {
            paint.Color = color;
            paint.ColorFilter = null;
            canvas.DrawRect(area, paint);
            return;
        }
        paint.Color = SKColors.White.WithAlpha(color.Alpha);
        paint.ColorFilter = Tint(color.WithAlpha(255));
        canvas.DrawImage(texture, new SKRect(source[0].X, source[0].Y, source[2].X, source[2].Y),
            area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private SKColorFilter? Tint(SKColor tint)
    {
        if (tint == SKColors.White) return null;
        if (tints.TryGetValue(tint, out var known)) return known;

        // A slow fade needs a great many tints, so the cache has a limit.
        if (tints.Count == MostTints) tints.Clear();
        return tints[tint] = SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
    }
}
