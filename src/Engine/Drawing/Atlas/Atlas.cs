using System.Runtime.CompilerServices;
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Keeps all art as pixels, on large pages. A still picture waits until each piece is drawn in its exact size. A moving one waits only for
/// art that was never shown, and shows all else stretched until the background has drawn it anew.
/// </summary>
internal sealed class Atlas
{
    /// <summary>In bytes, for all pages together. Only a frame that needs more all by itself gets more.</summary>
    public const long Budget = 256 << 20;

    /// <summary>In bytes. Small, since each picture is needed in the cache of the graphics card only once, on its way to a page.</summary>
    private const long CacheOfCard = 32 << 20;

    private const int DeliveredPixelsPerFrame = 1 << 19, MostAwaitedPixels = 1 << 18;

    /// <summary>
    /// How much larger or smaller a picture may be than the wanted size while the right one is drawn. 1 is twice as large.
    /// </summary>
    private const float MostMisfit = 0.6f;

    /// <summary>
    /// A picture that grows from nothing is first drawn with fewer pixels than these, and would look like a plain square when it is
    /// stretched.
    /// </summary>
    private const float SpeckPixels = 40 * 40;

    private static readonly ConditionalWeakTable<GRRecordingContext, Atlas> byGraphics = [];
    private static readonly Atlas offScreen = new(null);

    private readonly GRRecordingContext? graphics;
    private readonly long budget;
    private readonly List<AtlasPage> pages = [];
    private readonly Album exact;
    private readonly ZoomAlbums zooms;
    private HashSet<(Picture, Vector2)> wished = [];
    private HashSet<(Picture, Vector2)> wishedBefore = [];
    private long bytesOfPages;
    private bool hasTime;

    public Atlas(GRRecordingContext? graphics, long budget = Budget)
    {
        (this.graphics, this.budget) = (graphics, budget);
        (graphics as GRContext)?.SetResourceCacheLimit(CacheOfCard);
        exact = new Album(this);
        zooms = new ZoomAlbums(this);
        Spare = new SpareSheets(this);
        Blank = new AtlasPage(this, AtlasPage.Margin);
    }

    public int Frame { get; private set; }

    /// <summary>
    /// Whether frames follow each other in a window. Then it matters more that a frame comes in time than that it is sharp.
    /// </summary>
    public bool IsMoving { get; private set; }

    /// <summary>A page with nothing but its white corner.</summary>
    public AtlasPage Blank { get; }

    public SpareSheets Spare { get; }

    public long Bytes => bytesOfPages + Spare.Bytes;

    /// <summary>Pixels on a graphics card can only be shown there, so each has an atlas of its own.</summary>
    public static Atlas For(SKCanvas canvas) =>
        canvas.Context is { } graphics ? byGraphics.GetValue(graphics, static card => new Atlas(card)) : offScreen;

    /// <summary>The size in whole pixels, at most as many as fit on a page.</summary>
    public static Vector2 WholePixels(Vector2 size) => Vector2.Clamp(
        Vector2.Round(size - new Vector2(0.25f), MidpointRounding.ToPositiveInfinity),
        Vector2.One, new Vector2(AtlasPage.Side) - AtlasPage.Margin);

    /// <param name="isFirstOfScene">Whether a new scene begins. Nobody notices when its first frame is late.</param>
    public void BeginFrame(bool isMoving, bool isFirstOfScene = false)
    {
        (IsMoving, hasTime) = (isMoving, isFirstOfScene);
        (wished, wishedBefore) = (wishedBefore, wished);
        wished.Clear();

        float pixels = DeliveredPixelsPerFrame;
        zooms.DropUnused();
        exact.TakeDelivery(ref pixels);
        foreach (var album in zooms.All)
        {
            if (album.LastFrame == Frame) album.TakeDelivery(ref pixels);
        }
        Frame++;
    }

    /// <summary>Called when the frame is drawn. Its pictures stay, since the next frame needs them again.</summary>
    public void EndFrame()
    {
        if (hasTime && zooms.All.Count > 0) Spare.FillUp();
        if (Bytes > budget) MakeRoom(page => page.LastNeeded < Frame);
        while (Bytes > budget && Spare.DropOne()) { }
    }

    public void Empty()
    {
        exact.Dispose();
        foreach (var album in zooms.All) album.Dispose();
    }

    public AtlasPage AddPage(Vector2 size, bool holdsFigures)
    {
        var page = new AtlasPage(this, size) { HoldsFigures = holdsFigures, LastFrame = Frame };
        pages.Add(page);
        bytesOfPages += page.Bytes;
        // This frame isn't over, and will need most pictures of the last one.
        MakeRoom(other => other.LastFrame < Frame - 1);
        return page;
    }

    public void Drop(AtlasPage page)
    {
        pages.Remove(page);
        bytesOfPages -= page.Bytes;
        page.Dispose();
    }

    public SKSurface OpenSurface(int width, int height)
    {
        // Without a graphics card, the colours have the same order as in the window: else each pixel would have to be converted.
        var info = new SKImageInfo(width, height, graphics == null ? SKColorType.Bgra8888 : SKColorType.Rgba8888, SKAlphaType.Premul);
        var surface = graphics == null ? SKSurface.Create(info) : SKSurface.Create(graphics, false, info);
        surface.Canvas.Clear(SKColors.Transparent);
        return surface;
    }

    /// <param name="size">At which the whole picture is shown, in pixels.</param>
    /// <param name="zoom">The zoom of the camera that shows the picture; null in a UI.</param>
    public Spot Find(Picture picture, Vector2 size, float? zoom = null)
    {
        var spot = !IsMoving ? exact.Order(picture, WholePixels(size))
            : zoom is { } scale ? zooms.Find(picture, size, scale)
            : FindInUi(picture, WholePixels(size));
        spot.PutOnPage();
        return spot;
    }

    /// <summary>Prepares a picture that may soon come into view.</summary>
    public void Expect(Picture picture, Vector2 size, float? zoom)
    {
        if (zoom is { } scale) zooms.Order(picture, size, scale);
        else if (IsMoving) exact.Order(picture, WholePixels(size));
    }

    /// <summary>
    /// Drops the pages that weren't used for the longest time until the rest fits into the budget.
    /// </summary>
    private void MakeRoom(Func<AtlasPage, bool> canSpare)
    {
        while (Bytes > budget && pages.Where(canSpare).MinBy(page => page.LastFrame) is { } oldest)
        {
            Drop(oldest);
            exact.ForgetGonePages();
            foreach (var album in zooms.All) album.ForgetGonePages();
        }
    }

    /// <summary>Finds a picture of the UI. It is drawn in its exact size, but only once that size has stopped changing.</summary>
    private Spot FindInUi(Picture picture, Vector2 size)
    {
        if (exact.Find(picture, size) is { IsOnPage: true } sharp) return sharp;
        if (exact.FindNearest(picture, size) is not { } standIn) return OrderUnseen(picture, size);
        if (standIn.Size.X * standIn.Size.Y < SpeckPixels && standIn.Misfit(size) > MostMisfit) return OrderUnseen(picture, size);

        wished.Add((picture, size));
        if (wishedBefore.Contains((picture, size))) exact.Order(picture, size);
        else if (standIn.Misfit(size) > MostMisfit) exact.Order(picture, WholePixels(ZoomAlbums.Stepped(picture, size)));
        return standIn;
    }

    /// <summary>
    /// Orders a picture that was never shown. A large one takes several frames to draw, so a rough version is shown until then.
    /// </summary>
    private Spot OrderUnseen(Picture picture, Vector2 size)
    {
        var sharp = exact.Order(picture, size);
        return hasTime || size.X * size.Y <= MostAwaitedPixels ? sharp : exact.Order(picture, WholePixels(size / 4));
    }
}
