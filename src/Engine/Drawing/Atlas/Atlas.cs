using System.Runtime.CompilerServices;
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// All art as pixels, each picture in the sizes at which it is shown. One that is new is drawn at once, beside all others
/// that are new. One that changes its size is shown stretched until the size stays, and is then drawn anew, a few in each
/// frame, so that zooming stays smooth.
/// </summary>
internal sealed class Atlas(GRRecordingContext? graphics, int mostPages = 8)
{
    private const int RedrawnPixelsPerFrame = 1 << 18;

    private static readonly ConditionalWeakTable<GRRecordingContext, Atlas> byGraphics = [];
    private static readonly Atlas offScreen = new(null);

    private readonly List<AtlasPage> pages = [];
    private readonly Dictionary<Picture, List<Spot>> spots = [];
    private HashSet<(Picture, Vector2)> wished = [];
    private HashSet<(Picture, Vector2)> wishedBefore = [];
    private int frame;
    private int drawnPixels;

    /// <summary>Pixels on a graphics card can only be shown there, so each has an atlas of its own.</summary>
    public static Atlas For(SKCanvas canvas) =>
        canvas.Context is { } graphics ? byGraphics.GetValue(graphics, static card => new Atlas(card)) : offScreen;

    public long Bytes => 4L * pages.Count * AtlasPage.Side * AtlasPage.Side;

    public void BeginFrame()
    {
        frame++;
        drawnPixels = 0;
        (wished, wishedBefore) = (wishedBefore, wished);
        wished.Clear();
    }

    public SKSurface OpenSurface(int width, int height)
    {
        // Without a card, in the order of colours that the window has: else each pixel would be turned round on its way.
        var info = new SKImageInfo(width, height, graphics == null ? SKColorType.Bgra8888 : SKColorType.Rgba8888, SKAlphaType.Premul);
        return graphics == null ? SKSurface.Create(info) : SKSurface.Create(graphics, true, info);
    }

    /// <summary>A page to cut white areas from.</summary>
    public AtlasPage AnyPage() => pages.Count > 0 ? pages[^1] : AddPage();

    /// <param name="size">At which the whole picture is shown, in pixels.</param>
    public Spot Find(Picture picture, Vector2 size)
    {
        size = Vector2.Clamp(size, Vector2.One, AtlasPage.MostSize);
        if (!spots.TryGetValue(picture, out var known)) spots[picture] = known = [];

        Spot? nearest = null;
        for (var i = known.Count - 1; i >= 0; i--)
        {
            if (known[i].IsGone) known.RemoveAt(i);
            else if (known[i].Suits(size)) return Use(known[i]);
            else if (nearest == null || Misfit(known[i], size) < Misfit(nearest, size)) nearest = known[i];
        }
        if (nearest != null && !IsWorthDrawing(picture, size, nearest)) return Use(nearest);

        var spot = Draw(picture, size);
        known.Add(spot);
        return Use(spot);
    }

    private static float Misfit(Spot spot, Vector2 size) => MathF.Abs(MathF.Log2(spot.Stretch(size)));

    private Spot Use(Spot spot)
    {
        spot.Page.LastFrame = frame;
        return spot;
    }

    private bool IsWorthDrawing(Picture picture, Vector2 size, Spot nearest)
    {
        wished.Add((picture, size));
        var isUgly = nearest.Stretch(size) is > 1.5f or < 0.5f;
        return drawnPixels < RedrawnPixelsPerFrame && (isUgly || wishedBefore.Contains((picture, size)));
    }

    private Spot Draw(Picture picture, Vector2 size)
    {
        var pixels = new SKSizeI((int)MathF.Ceiling(size.X - 0.25f), (int)MathF.Ceiling(size.Y - 0.25f));
        drawnPixels += pixels.Width * pixels.Height;
        var (page, at) = Place(pixels, Task.Run(() => Draw(picture, pixels)));
        return new Spot(page, page.Edition, at, new Vector2(pixels.Width, pixels.Height));
    }

    private static SKImage Draw(Picture picture, SKSizeI pixels)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(pixels.Width / picture.Size.X, pixels.Height / picture.Size.Y);
        surface.Canvas.DrawPicture(picture.Art);
        return surface.Snapshot();
    }

    private (AtlasPage, Vector2) Place(SKSizeI size, Task<SKImage> art)
    {
        for (var i = pages.Count - 1; i >= 0; i--)
        {
            if (pages[i].Add(size, art) is { } place) return (pages[i], place);
        }
        var page = pages.Count < mostPages ? AddPage() : Recycle();
        return (page, page.Add(size, art)!.Value);
    }

    private AtlasPage AddPage()
    {
        pages.Add(new AtlasPage(OpenSurface(AtlasPage.Side, AtlasPage.Side)));
        return pages[^1];
    }

    /// <summary>Empties the page that was not needed for the longest time, unless this very frame shows all of them.</summary>
    private AtlasPage Recycle()
    {
        var oldest = pages.MinBy(page => page.LastFrame)!;
        if (oldest.LastFrame >= frame) return AddPage();
        oldest.Clear();
        foreach (var (picture, known) in spots)
        {
            if (known.RemoveAll(spot => spot.IsGone) > 0 && known.Count == 0) spots.Remove(picture);
        }
        return oldest;
    }
}
