namespace KeepTheLamp.Engine;

/// <summary>A value that is set by dragging a handle.</summary>
public sealed class Slider : Selectable, IDrag
{
    /// <summary>Its right or upper edge follows the value.</summary>
    public RectTransform? fill;

    public RectTransform? handle;
    public bool isVertical;

    /// <summary>Only whole numbers.</summary>
    public bool isWhole;

    private float lowest;
    private float highest = 1;
    private float now;

    [Field]
    public float min
    {
        get => lowest;
        set
        {
            lowest = value;
            Set(now, isSilent: false);
        }
    }

    [Field]
    public float max
    {
        get => highest;
        set
        {
            highest = value;
            Set(now, isSilent: false);
        }
    }

    /// <summary>A change is told, whether the player or the code has made it.</summary>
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
        value = lowest + (highest - lowest) * Math.Clamp(isVertical ? share.Y : share.X, 0, 1);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Set(now, isSilent: true);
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
        wanted = Math.Clamp(isWhole ? MathF.Round(wanted) : wanted, lowest, MathF.Max(lowest, highest));
        if (now == wanted) return;
        now = wanted;
        Show();
        if (!isSilent) Changed?.Invoke(now);
    }

    private void Show()
    {
        var share = highest > lowest ? (now - lowest) / (highest - lowest) : 0;
        if (fill != null) fill.AnchorMax = isVertical ? fill.AnchorMax with { Y = share } : fill.AnchorMax with { X = share };
        if (handle == null) return;
        handle.AnchorMin = isVertical ? handle.AnchorMin with { Y = share } : handle.AnchorMin with { X = share };
        handle.AnchorMax = isVertical ? handle.AnchorMax with { Y = share } : handle.AnchorMax with { X = share };
    }
}
