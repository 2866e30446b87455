namespace KeepTheLamp.Engine;

/// <summary>Makes its rectangle as large as the text or the layout group on the same object needs it.</summary>
public sealed class SizeFitter : Component
{
    public bool fitsWidth;
    public bool fitsHeight;

    /// <summary>Added to what is needed.</summary>
    public Vector2 extra;

    public Vector2 minSize;

    /// <summary>0 sets no limit. A text goes on below where it reaches its greatest width.</summary>
    public float maxWidth;

    internal void Fit()
    {
        if (SceneObject.GetComponent<ILayoutItem>() is not { } item) return;
        var rect = SceneObject.Rect;
        var size = rect.Size;
        if (fitsWidth)
            size.X = MathF.Min(MathF.Max(item.PreferredWidth + extra.X, minSize.X), maxWidth > 0 ? maxWidth : float.PositiveInfinity);
        if (fitsHeight) size.Y = MathF.Max(item.PreferredHeight(size.X) + extra.Y, minSize.Y);
        rect.Size = size;
    }
}
