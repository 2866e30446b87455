namespace KeepTheLamp.Engine;

/// <summary>
/// A rectangle of the UI. Its edges keep their distance from two anchors, which are shares (0 to 1, or beyond) of the
/// parent's rectangle; y points up.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta;
    private Vector2 size;
    private Vector2 anchorPoint;

    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// <summary>The point that stands at the position, and around which scale and angle work: (0, 0) is the lower left.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// <summary>The way from the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Change(ref anchoredPosition, value); }

    /// <summary>How much larger than the span of its anchors; the plain size where both anchors are one.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Change(ref sizeDelta, value); }

    public Vector2 Size
    {
        get
        {
            Refresh();
            return size;
        }
        set => SizeDelta += value - Size;
    }

    /// <summary>From the lower left anchor to the lower left corner. Setting it leaves the opposite corner where it is.</summary>
    public Vector2 OffsetMin { get => anchoredPosition - sizeDelta * pivot; set => SetOffsets(value, OffsetMax); }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax { get => OffsetMin + sizeDelta; set => SetOffsets(OffsetMin, value); }

    public override Vector2 LocalPosition
    {
        get
        {
            Refresh();
            return anchorPoint + anchoredPosition;
        }
        set => AnchoredPosition += value - LocalPosition;
    }

    /// <summary>The rectangle as seen from the pivot.</summary>
    public Area LocalArea => new(-pivot * Size, Size);

    /// <summary>Whether a point of the world lies inside.</summary>
    public bool Contains(Vector2 world) => LocalArea.Contains(PointToLocal(world));

    internal override void CopyFrom(Transform other)
    {
        base.CopyFrom(other);
        if (other is not RectTransform rect) return;
        anchorMin = rect.anchorMin;
        anchorMax = rect.anchorMax;
        pivot = rect.pivot;
        anchoredPosition = rect.anchoredPosition;
        sizeDelta = rect.sizeDelta;
    }

    private protected override Vector2 Place()
    {
        var outer = Parent is RectTransform parent ? new Area(-parent.pivot * parent.size, parent.size) : default;
        size = (anchorMax - anchorMin) * outer.Size + sizeDelta;
        anchorPoint = outer.Min + outer.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        return anchorPoint + anchoredPosition;
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + sizeDelta * pivot;
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        MarkMoved();
    }
}
