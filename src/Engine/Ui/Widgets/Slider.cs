/*
 * Turns a finger's place along the control into a number between min and max, and shows that
 * number by moving the anchors of fill and handle. Touches, drags, code and new limits all go
 * through Set, which rounds and clamps, and goes on to Show and Changed only if the number
 * differs. Until the object is live, Set just stores the number; OnCreate calls it again without
 * telling Changed.
 */
namespace KeepTheLamp.Engine;

/// <summary>Sets a number by dragging a handle.</summary>
public sealed class Slider : Selectable, IDrag
{
    /// <summary>Its right or upper edge follows the value.</summary>
    public RectTransform? fill;

    public RectTransform? handle;
    public bool isVertical;

    /// <summary>Only whole numbers.</summary>
    public bool isWhole;

    private float now;

    [Field]
    public float min { get; set { field = value; Set(now, isSilent: false); } }

    [Field]
    public float max { get; set { field = value; Set(now, isSilent: false); } } = 1;

    /// <summary>The chosen number. Changes by the player and by code are both sent to <see cref="Changed"/>.</summary>
    [Field]
    public float value
    {
        get => now;
        set => Set(value, isSilent: false);
    }

    public Action<float>? Changed { get; set; }

    public void SetSilently(float value) => Set(value, isSilent: true);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        OnDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsUsable) return;
        var area = SceneObject.Rect.LocalArea;
        var share = (pointer.PointIn(SceneObject.Rect) - area.Min) / area.Size;
        // In an area from -100 to 100, a finger at 50 has a share of 0.75, which limits of 0 and
        // 10 turn into 7.5.
        value = min + (max - min) * Math.Clamp(isVertical ? share.Y : share.X, 0, 1);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Set(now, isSilent: true);
        // Set returns before Show if the number is already within its limits, so the parts are
        // placed here in any case.
        Show();
    }

    private void Set(float wanted, bool isSilent)
    {
        // A template may name the value before its limits.
        if (!SceneObject.IsLive)
        {
            now = wanted;
            return;
        }
        // The upper bound is never below min, because Math.Clamp throws on such a pair.
        wanted = Math.Clamp(isWhole ? MathF.Round(wanted) : wanted, min, MathF.Max(min, max));
        if (now == wanted) return;
        now = wanted;
        Show();
        if (!isSilent) Changed?.Invoke(now);
    }

    private void Show()
    {
        var share = max > min ? (now - min) / (max - min) : 0;
        if (fill != null) fill.AnchorMax = isVertical ? fill.AnchorMax with { Y = share } : fill.AnchorMax with { X = share };
        if (handle == null) return;
        handle.AnchorMin = isVertical ? handle.AnchorMin with { Y = share } : handle.AnchorMin with { X = share };
        handle.AnchorMax = isVertical ? handle.AnchorMax with { Y = share } : handle.AnchorMax with { X = share };
    }
}
