using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Where a picture lies on its page in one size. The place is kept at once; the pixels are drawn in the background.</summary>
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

    /// <summary>Putting it on its page would keep nobody waiting.</summary>
    public bool IsDrawn => drawing.IsCompleted;

    /// <summary>It will be seen when its page is shown.</summary>
    public bool IsOnPage { get; private set; }

    /// <summary>Whoever can't wait for the background to get round to it draws it himself.</summary>
    public SKImage Pixels => pixels.Value;

    /// <summary>How far it is from a size, in doublings.</summary>
    public float Misfit(Vector2 size) => MathF.Abs(MathF.Log2(MathF.Max(size.X / Size.X, size.Y / Size.Y)));

    public void PutOnPage()
    {
        if (!IsOnPage) Page.Await(this);
        IsOnPage = true;
    }

    /// <summary>Its page has gone before the pixels got there. The garbage collector doesn't know how large they are.</summary>
    public void Discard() => drawing.ContinueWith(static drawn => drawn.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
