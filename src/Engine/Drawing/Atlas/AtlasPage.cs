using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>One large picture that holds many small ones, since changing between pictures is what costs time in drawing.</summary>
internal sealed class AtlasPage : ITexture
{
    public const int Side = 2048;

    /// <summary>A white corner, from which plain areas are cut.</summary>
    private const int WhiteSide = 4;

    private readonly SKSurface surface;
    private readonly List<Shelf> shelves = [];
    private readonly List<(Vector2 At, Task<SKImage> Art)> awaited = [];
    private SKImage? image;
    private SKShader? shader;

    public AtlasPage(SKSurface surface)
    {
        this.surface = surface;
        Clear();
    }

    public static Vector2 White => new(WhiteSide / 2f);

    /// <summary>Of a picture that an empty page has room for.</summary>
    public static Vector2 MostSize => new(Side - 2, Side - 2 - WhiteSide);

    /// <summary>Grows when the page is emptied: whoever found a place before has to look again.</summary>
    public int Edition { get; private set; }

    /// <summary>The last frame that showed something of it.</summary>
    public int LastFrame { get; set; }

    public SKImage Image
    {
        get
        {
            if (awaited.Count > 0) PutAwaited();
            return image ??= surface.Snapshot();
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

    public void Clear()
    {
        Release();
        shelves.Clear();
        awaited.Clear();
        surface.Canvas.Clear(SKColors.Transparent);
        using var white = new SKPaint { Color = SKColors.White };
        surface.Canvas.DrawRect(0, 0, WhiteSide, WhiteSide, white);
        Edition++;
    }

    /// <summary>Keeps a place for a picture, which has to be ready only when the page is shown.</summary>
    /// <returns>None when the page is full.</returns>
    public Vector2? Add(SKSizeI size, Task<SKImage> art)
    {
        if (FindPlace(size.Width + 2, size.Height + 2) is not { } corner) return null;
        var at = corner + Vector2.One;
        awaited.Add((at, art));
        return at;
    }

    private void PutAwaited()
    {
        // A snapshot in use would make the next stroke copy the whole page.
        Release();
        foreach (var (at, art) in awaited) Guard.Run(at, art, Put);
        awaited.Clear();
    }

    /// <summary>With a rim in the colours of its edges, so that no neighbour shines in.</summary>
    private void Put(Vector2 at, Task<SKImage> art)
    {
        using var pixels = art.GetAwaiter().GetResult();
        using var edges = pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, SKMatrix.CreateTranslation(at.X, at.Y));
        using var paint = new SKPaint { Shader = edges, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawRect(at.X - 1, at.Y - 1, pixels.Width + 2, pixels.Height + 2, paint);
    }

    private Vector2? FindPlace(int width, int height)
    {
        var best = shelves.Where(shelf => shelf.Height >= height && shelf.Used + width <= Side).MinBy(shelf => shelf.Height);
        var top = shelves.Count == 0 ? WhiteSide : shelves[^1].Top + shelves[^1].Height;
        // A shelf that is much too high is kept for higher pictures while there is room below.
        if ((best == null || best.Height > height * 1.3f + 8) && top + height <= Side)
            shelves.Add(best = new Shelf(top, height));
        if (best == null) return null;

        var place = new Vector2(best.Used, best.Top);
        best.Used += width;
        return place;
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
