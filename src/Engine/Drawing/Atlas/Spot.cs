using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// The place of a picture, in one size, on its atlas page. The place is reserved at once; the pixels are drawn in the background.
/// </summary>
internal sealed class Spot
{
    private readonly Lazy<SKImage> pixels;
    private readonly Task<SKImage> drawing;

    public Spot(Picture picture, Vector2 size, AtlasPage page, Vector2 at)
    {
        (Size, Page, At) = (size, page, at);
        pixels = new Lazy<SKImage>(() => picture.ToPixels(size));
        drawing = Task.Run(() => pixels.Value);
    }

    public AtlasPage Page { get; }

    public Vector2 At { get; }

    /// <summary>In whole pixels.</summary>
    public Vector2 Size { get; }

    /// <summary>Whether the background has finished drawing the pixels, so that they can be copied onto the page without waiting.</summary>
    public bool IsDrawn => drawing.IsCompleted;

    /// <summary>Whether the pixels are on the page.</summary>
    public bool IsOnPage { get; private set; }

    /// <summary>The drawn pixels. If the background hasn't begun with them, they are drawn now.</summary>
    public SKImage Pixels => pixels.Value;

    /// <summary>How much larger or smaller the picture is than the wanted size: 0 is equal, 1 is twice or half as large.</summary>
    public float Misfit(Vector2 size) => MathF.Abs(MathF.Log2(MathF.Max(size.X / Size.X, size.Y / Size.Y)));

    public void PutOnPage()
    {
        if (!IsOnPage) Page.Await(this);
        IsOnPage = true;
    }

    /// <summary>
    /// Frees the pixels of a picture whose page is gone. The garbage collector would do it too late, since it doesn't know how large they
    /// are.
    /// </summary>
    public void Discard() => drawing.ContinueWith(static drawn => drawn.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
