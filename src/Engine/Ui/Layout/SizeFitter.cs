namespace KeepTheLamp.Engine;

/// <summary>Makes the rectangle as large as the text or layout group on the same object needs.</summary>
public sealed class SizeFitter : Component
{
    public bool fitsWidth;
    public bool fitsHeight;

    /// <summary>Added to what is needed.</summary>
    public Vector2 extra;

    public Vector2 minSize;

    /// <summary>0 sets no limit. A longer text continues on the next line.</summary>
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
