using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>One large picture that holds many small ones. Drawing is fast while the pictures come from the same page.</summary>
internal sealed class AtlasPage(Atlas atlas, Vector2 size) : ITexture, IDisposable
{
    public const int Side = 2048;

    /// <summary>Each page has a white corner, with which plain areas are drawn.</summary>
    private const int WhiteSide = 4;

    private readonly List<Shelf> shelves = [];
    private readonly List<Spot> awaited = [];
    private SKSurface? surface;
    private SKImage? image;
    private SKShader? shader;

    public static Vector2 White => new(WhiteSide / 2f);

    /// <summary>How much larger than a picture a page has to be.</summary>
    public static Vector2 Margin => new(WhiteSide, 2 + WhiteSide);

    public long Bytes => 4L * (int)size.X * (int)size.Y;

    /// <summary>The last frame that used one of its pictures.</summary>
    public int LastFrame { get; set; }

    /// <summary>The last frame that used one of its pictures in its right size, not in place of another size.</summary>
    public int LastNeeded { get; set; }

    public bool HoldsFigures { get; init; }

    public bool IsGone { get; private set; }

    public SKImage Image
    {
        get
        {
            PutAwaited();
            return image ??= Surface.Snapshot();
        }
    }

    public SKShader Shader
    {
        get
        {
            var pixels = Image;
            return shader ??= pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        }
    }

    private bool IsWhole => size == new Vector2(Side);

    private SKSurface Surface => surface ??= OpenSurface();

    /// <summary>Reserves a place for a picture of so many pixels.</summary>
    /// <returns>Null when the page is full.</returns>
    public Vector2? FindPlace(Vector2 pixels)
    {
        var (width, height) = ((int)pixels.X + 2, (int)pixels.Y + 2);
        var best = shelves.Where(shelf => shelf.Height >= height && shelf.Used + width <= size.X).MinBy(shelf => shelf.Height);
        var top = shelves.Count == 0 ? WhiteSide : shelves[^1].Top + shelves[^1].Height;
        // Pictures stand in rows. A row that is much too high is kept for higher pictures while there is room for a new row.
        if ((best == null || best.Height > height * 1.3f + 8) && top + height <= size.Y && width <= size.X)
            shelves.Add(best = new Shelf(top, height));
        if (best == null) return null;

        var place = new Vector2(best.Used, best.Top) + Vector2.One;
        best.Used += width;
        return place;
    }

    /// <returns>Whether the page had no memory for its pixels yet, and has got it now.</returns>
    public bool TryOpen()
    {
        if (surface != null) return false;
        surface = OpenSurface();
        return true;
    }

    /// <summary>Notes a picture that is still being drawn. The page waits for it when it is shown.</summary>
    public void Await(Spot spot) => awaited.Add(spot);

    public void PutAwaited()
    {
        if (awaited.Count == 0) return;
        // While a snapshot of the page is in use, drawing on the page would copy all of it.
        Release();
        foreach (var spot in awaited) Guard.Run(spot, Surface.Canvas, Put);
        awaited.Clear();
    }

    public void Dispose()
    {
        Release();
        if (surface != null && IsWhole) atlas.Spare.GiveBack(surface);
        else surface?.Dispose();
        (surface, IsGone) = (null, true);
    }

    /// <summary>Draws a picture onto the page, with a rim in the colours of its edges, so that the neighbours don't shine in.</summary>
    private static void Put(Spot spot, SKCanvas page)
    {
        using var pixels = spot.Pixels;
        using var edges = pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SKMatrix.CreateTranslation(spot.At.X, spot.At.Y));
        using var paint = new SKPaint { Shader = edges, BlendMode = SKBlendMode.Src };
        page.DrawRect(spot.At.X - 1, spot.At.Y - 1, pixels.Width + 2, pixels.Height + 2, paint);
    }

    private SKSurface OpenSurface()
    {
        var fresh = IsWhole ? atlas.Spare.Take() : atlas.OpenSurface((int)size.X, (int)size.Y);
        using var white = new SKPaint { Color = SKColors.White };
        fresh.Canvas.DrawRect(0, 0, WhiteSide, WhiteSide, white);
        return fresh;
    }

    private void Release()
    {
        shader?.Dispose();
        image?.Dispose();
        (shader, image) = (null, null);
    }

    private sealed class Shelf(int top, int height)
    {
        public int Top => top;

        public int Height => height;

        public int Used { get; set; }
    }
}
