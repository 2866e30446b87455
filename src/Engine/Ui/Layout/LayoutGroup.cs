namespace KeepTheLamp.Engine;

/// <summary>Base of the layouts, which give their active children their places.</summary>
public abstract class LayoutGroup : Component, ILayoutItem, IOnCanvas
{
    /// <summary>Left free along the edges.</summary>
    public Border padding;

    /// <summary>Where the children stand when there is room left.</summary>
    public TextAlign align;

    public TextHeight height;

    public float PreferredWidth => PreferredSize.X;

    protected RectTransform Rect => SceneObject.Rect;

    /// <summary>The room within the padding.</summary>
    protected Vector2 Room => Rect.Size - new Vector2(padding.Left + padding.Right, padding.Bottom + padding.Top);

    /// <summary>The size that all children take up together, without the padding.</summary>
    protected abstract Vector2 ContentSize { get; }

    private Vector2 PreferredSize => ContentSize + new Vector2(padding.Left + padding.Right, padding.Bottom + padding.Top);

    public float PreferredHeight(float width) => PreferredSize.Y;

    /// <summary>Sets the sizes of the children. It is called before they lay out their own children.</summary>
    internal virtual void SizeChildren() { }

    internal abstract void PlaceChildren();

    protected int CountActiveChildren()
    {
        var count = 0;
        for (var i = 0; i < SceneObject.Children.Count; i++) count += SceneObject.Children[i].IsActiveSelf ? 1 : 0;
        return count;
    }

    /// <summary>From the upper left corner, y down, to where the first child begins.</summary>
    protected Vector2 Begin(Vector2 contentSize)
    {
        var left = Vector2.Max(Room - contentSize, Vector2.Zero);
        return new Vector2(padding.Left, padding.Top) + left * new Vector2((int)align / 2f, (int)height / 2f);
    }

    /// <param name="corner">The child's upper left corner, as seen from that of the group, y down.</param>
    protected static void Place(SceneObject child, Vector2 corner)
    {
        var rect = child.Rect;
        var size = rect.Size;
        rect.AnchorMin = rect.AnchorMax = new Vector2(0, 1);
        rect.SizeDelta = size;
        rect.AnchoredPosition = new Vector2(corner.X + size.X * rect.Pivot.X, -corner.Y - size.Y * (1 - rect.Pivot.Y));
    }
}
