using System.Runtime.CompilerServices;
using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// All art as pixels. A still picture waits until each piece is there in its very size. A moving one waits only for what
/// was never seen, and shows all else stretched until the background has drawn it anew.
/// </summary>
internal sealed class Atlas
{
    /// <summary>In bytes, for all pages together. Only a frame that needs more all by itself gets more.</summary>
    public const long Budget = 256 << 20;

    /// <summary>In bytes. Every picture passes through the card's cache on its way to a page, and is never needed there again.</summary>
    private const long CacheOfCard = 32 << 20;

    private const int DeliveredPixelsPerFrame = 1 << 19, MostAwaitedPixels = 1 << 18;

    /// <summary>In doublings: a stand-in that is further off looks bad even while it moves.</summary>
    private const float MostMisfit = 0.6f;

    /// <summary>What pops in is first seen as a speck of fewer pixels than these, which stretches into a plain square.</summary>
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
        (exact, zooms, Spare) = (new Album(this), new ZoomAlbums(this), new SpareSheets(this));
        Blank = new AtlasPage(this, AtlasPage.Margin);
    }

    public int Frame { get; private set; }

    /// <summary>This frame is one of many, and it matters more that it comes in time than that it is sharp.</summary>
    public bool IsMoving { get; private set; }

    /// <summary>A page with nothing but its white corner.</summary>
    public AtlasPage Blank { get; }

    public SpareSheets Spare { get; }

    public long Bytes => bytesOfPages + Spare.Bytes;

    /// <summary>Pixels on a graphics card can only be shown there, so each has an atlas of its own.</summary>
    public static Atlas For(SKCanvas canvas) =>
        canvas.Context is { } graphics ? byGraphics.GetValue(graphics, static card => new Atlas(card)) : offScreen;

    /// <summary>As many as fit on a page.</summary>
    public static Vector2 WholePixels(Vector2 size) => Vector2.Clamp(
        Vector2.Round(size - new Vector2(0.25f), MidpointRounding.ToPositiveInfinity),
        Vector2.One, new Vector2(AtlasPage.Side) - AtlasPage.Margin);

    /// <param name="isFirstOfScene">Nobody notices when that one is late.</param>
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

    /// <summary>When all is brought out. What the frame needed stays, or the next one would have to draw it again.</summary>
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
        // This frame is not over, and will want most of what the last one did.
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
        // Without a card, in the order of colours that the window has: else each pixel would be turned round on its way.
        var info = new SKImageInfo(width, height, graphics == null ? SKColorType.Bgra8888 : SKColorType.Rgba8888, SKAlphaType.Premul);
        var surface = graphics == null ? SKSurface.Create(info) : SKSurface.Create(graphics, false, info);
        surface.Canvas.Clear(SKColors.Transparent);
        return surface;
    }

    /// <param name="size">At which the whole picture is shown, in pixels.</param>
    /// <param name="zoom">Of the camera that shows it; none in a UI.</param>
    public Spot Find(Picture picture, Vector2 size, float? zoom = null)
    {
        var spot = !IsMoving ? exact.Order(picture, WholePixels(size))
            : zoom is { } scale ? zooms.Find(picture, size, scale)
            : FindInUi(picture, WholePixels(size));
        spot.PutOnPage();
        return spot;
    }

    /// <summary>Gets a picture of the scene ready that may soon come into view.</summary>
    public void Expect(Picture picture, Vector2 size, float zoom) => zooms.Order(picture, size, zoom);

    /// <summary>
    /// Of the pages that can be spared, drops those that were not wanted for the longest time, until all fit into the budget.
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

    /// <summary>A UI is sharp to the pixel, but a size is worth drawing only once it stays.</summary>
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

    /// <summary>A large picture would take several frames to draw, so a rough one stands in for it.</summary>
    private Spot OrderUnseen(Picture picture, Vector2 size)
    {
        var sharp = exact.Order(picture, size);
        return hasTime || size.X * size.Y <= MostAwaitedPixels ? sharp : exact.Order(picture, WholePixels(size / 4));
    }
}
