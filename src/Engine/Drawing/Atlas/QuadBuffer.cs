using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Gathers four-cornered pieces of one texture and draws them with one call.</summary>
internal sealed class QuadBuffer
{
    private const int Most = 1 << 11;

    private readonly SKPoint[] corners = new SKPoint[Most * 4];
    private readonly SKPoint[] sources = new SKPoint[Most * 4];
    private readonly SKColor[] colors = new SKColor[Most * 4];
    private readonly Call?[] calls = new Call?[12];

    public int Count { get; private set; }

    public bool IsFull => Count == Most;

    /// <summary>The corners go round, beginning at the upper left of the source.</summary>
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

    /// <summary>Draws what was gathered and begins anew.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint)
    {
        var step = int.Log2(Math.Max(8, Count - 1)) + 1;
        var call = calls[step] ??= new Call(1 << step);
        call.Draw(canvas, paint, corners.AsSpan(0, Count * 4), sources.AsSpan(0, Count * 4), colors.AsSpan(0, Count * 4));
        Count = 0;
    }

    /// <inheritdoc cref="Draw"/>
    public void DrawSingly(SinglePieces pieces, SKImage texture)
    {
        for (var i = 0; i < Count * 4; i += 4) pieces.Draw(texture, corners.AsSpan(i, 4), sources.AsSpan(i, 4), colors[i]);
        Count = 0;
    }

    /// <summary>Skia takes whole arrays only, so there is a set of them for each power of two.</summary>
    private sealed class Call
    {
        private readonly SKPoint[] corners;
        private readonly SKPoint[] sources;
        private readonly SKColor[] colors;
        private readonly ushort[] triangles;

        public Call(int quads)
        {
            corners = new SKPoint[quads * 4];
            sources = new SKPoint[quads * 4];
            colors = new SKColor[quads * 4];
            triangles = new ushort[quads * 6];
            ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
            for (var i = 0; i < triangles.Length; i++) triangles[i] = (ushort)(i / 6 * 4 + order[i % 6]);
        }

        public void Draw(SKCanvas canvas, SKPaint paint, ReadOnlySpan<SKPoint> from, ReadOnlySpan<SKPoint> source, ReadOnlySpan<SKColor> color)
        {
            from.CopyTo(corners);
            source.CopyTo(sources);
            color.CopyTo(colors);
            // The rest of the quads have no area, and lie where they don't widen the whole.
            corners.AsSpan(from.Length).Fill(from[^1]);
            using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, corners, sources, colors, triangles);
            canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
        }
    }
}
