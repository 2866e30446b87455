using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Gathers four-cornered pieces of one texture and draws them with one call.</summary>
internal sealed class QuadBuffer
{
    private const int Most = 1 << 11;

    private static readonly ushort[] halves = [0, 1, 2, 0, 2, 3];
    private static readonly ushort[] triangles = [.. Enumerable.Range(0, Most * 6).Select(i => (ushort)(i / 6 * 4 + halves[i % 6]))];

    private readonly SKPoint[] corners = new SKPoint[Most * 4];
    private readonly SKPoint[] sources = new SKPoint[Most * 4];
    private readonly SKColor[] colors = new SKColor[Most * 4];

    public int Count { get; private set; }

    public bool IsFull => Count == Most;

    /// <summary>Adds a piece. Its corners come in a circle, beginning with the upper left one of the source.</summary>
    public void Add(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 sourceMin, Vector2 sourceMax, SKColor color)
    {
        var at = Count++ * 4;
        corners[at] = new SKPoint(a.X, a.Y);
        corners[at + 1] = new SKPoint(b.X, b.Y);
        corners[at + 2] = new SKPoint(c.X, c.Y);
        corners[at + 3] = new SKPoint(d.X, d.Y);
        sources[at] = new SKPoint(sourceMin.X, sourceMin.Y);
        sources[at + 1] = new SKPoint(sourceMax.X, sourceMin.Y);
        sources[at + 2] = new SKPoint(sourceMax.X, sourceMax.Y);
        sources[at + 3] = new SKPoint(sourceMin.X, sourceMax.Y);
        colors.AsSpan(at, 4).Fill(color);
    }

    /// <summary>Draws all gathered pieces, and forgets them.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        Triangles.Draw(canvas, paint, corners.AsSpan(0, Count * 4), sources, colors, triangles.AsSpan(0, Count * 6));
        Count = 0;
    }

    /// <inheritdoc cref="Draw"/>
    public void DrawSingly(SinglePieces pieces, SKImage texture)
    {
        for (var i = 0; i < Count * 4; i += 4) pieces.Draw(texture, corners.AsSpan(i, 4), sources.AsSpan(i, 4), colors[i]);
        Count = 0;
    }
}
