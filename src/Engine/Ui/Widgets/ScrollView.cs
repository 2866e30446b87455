namespace KeepTheLamp.Engine;

/// <summary>Scrolls a content that is larger than its frame, by a finger or the wheel. It works while the game is paused.</summary>
public sealed class ScrollView : Component, IDrag, IWheel, IOnCanvas
{
    private const float PixelsPerNotch = 90;

    // How much is left after a second: of the speed after a swipe, and of the distance when it springs back from beyond its edge.
    private const float Gliding = 0.135f;
    private const float Returning = 0.000005f;

    /// <summary>The object that is scrolled. Its parent is the frame.</summary>
    public RectTransform content;

    public bool horizontal;
    public bool vertical = true;

    /// <summary>The bar that shows which part is visible; null for none. It is hidden while there is nothing to scroll.</summary>
    public RectTransform? bar;

    private Vector2 velocity;
    private Vector2 grabbedAt;
    private bool isHeld;
    private (Vector2 Position, Vector2 Size) told;

    /// <summary>Called when another part is visible than in the last frame.</summary>
    public Action? Changed { get; set; }

    /// <summary>Whether the content is larger than the frame.</summary>
    public bool TakesDrag => (horizontal && content.Size.X > View.Size.X + 0.5f) || (vertical && content.Size.Y > View.Size.Y + 0.5f);

    private RectTransform View => (RectTransform)content.Parent!;

    public void OnDragStart(PointerEvent pointer)
    {
        isHeld = true;
        grabbedAt = pointer.PointIn(View) - content.LocalPosition;
    }

    public void OnDrag(PointerEvent pointer)
    {
        var before = content.LocalPosition;
        MoveTo(pointer.PointIn(View) - grabbedAt);
        // Beyond its edge, the content follows the finger only a little.
        content.LocalPosition += Excess() * 0.7f;
        if (Time.RealDelta > 0) velocity = Vector2.Lerp(velocity, (content.LocalPosition - before) / Time.RealDelta, 0.5f);
    }

    public void OnDragEnd(PointerEvent pointer) => isHeld = false;

    public void OnWheel(float notches)
    {
        velocity = Vector2.Zero;
        var step = notches * PixelsPerNotch;
        MoveTo(content.LocalPosition + (vertical ? new Vector2(0, -step) : new Vector2(step, 0)));
        content.LocalPosition += Excess();
    }

    /// <summary>Scrolls back to the beginning.</summary>
    public void ToStart()
    {
        velocity = Vector2.Zero;
        var (view, shown) = (View.LocalArea, ContentArea());
        MoveTo(content.LocalPosition + new Vector2(view.Min.X - shown.Min.X, view.Max.Y - shown.Max.Y));
    }

    protected override void OnLateFrame()
    {
        if (!isHeld) Glide(Time.RealDelta);
        if (told == (content.LocalPosition, content.Size)) return;
        told = (content.LocalPosition, content.Size);
        if (bar != null) ShowBar(bar);
        Changed?.Invoke();
    }

    protected override void OnInactive()
    {
        isHeld = false;
        velocity = Vector2.Zero;
    }

    private void Glide(float seconds)
    {
        var excess = Excess();
        if (excess != Vector2.Zero)
        {
            velocity = Vector2.Zero;
            content.LocalPosition += excess.Length() < 0.5f ? excess : excess * (1 - MathF.Pow(Returning, seconds));
        }
        else if (velocity != Vector2.Zero)
        {
            MoveTo(content.LocalPosition + velocity * seconds);
            velocity *= MathF.Pow(Gliding, seconds);
            if (velocity.Length() < 5) velocity = Vector2.Zero;
        }
    }

    private void MoveTo(Vector2 position) =>
        content.LocalPosition = new Vector2(
            horizontal ? position.X : content.LocalPosition.X, vertical ? position.Y : content.LocalPosition.Y);

    private Area ContentArea() => new(content.LocalPosition + content.LocalArea.Min, content.Size);

    /// <summary>How far the content has to move back after it was scrolled beyond its edge.</summary>
    private Vector2 Excess()
    {
        var (view, shown) = (View.LocalArea, ContentArea());
        return new Vector2(
            horizontal ? -Excess(shown.Min.X - view.Min.X, view.Max.X - shown.Max.X) : 0,
            vertical ? Excess(view.Max.Y - shown.Max.Y, shown.Min.Y - view.Min.Y) : 0);
    }

    /// <param name="before">The gap between the beginning of the view and that of the content.</param>
    /// <param name="after">The gap at the other end.</param>
    private static float Excess(float before, float after)
    {
        if (before > 0) return before;
        // A content that fits into the frame stands at its beginning.
        return after > 0 ? -MathF.Min(after, -before) : 0;
    }

    private void ShowBar(RectTransform bar)
    {
        var (view, shown) = (View.LocalArea, ContentArea());
        bar.SceneObject.SetActive(TakesDrag);
        var (low, high) = ((view.Min - shown.Min) / shown.Size, (view.Max - shown.Min) / shown.Size);
        (low, high) = (Vector2.Clamp(low, Vector2.Zero, Vector2.One), Vector2.Clamp(high, Vector2.Zero, Vector2.One));
        bar.AnchorMin = vertical ? bar.AnchorMin with { Y = low.Y } : bar.AnchorMin with { X = low.X };
        bar.AnchorMax = vertical ? bar.AnchorMax with { Y = high.Y } : bar.AnchorMax with { X = high.X };
    }
}
