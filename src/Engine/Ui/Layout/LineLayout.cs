namespace KeepTheLamp.Engine;

/// <summary>Puts its children side by side or one below the other, each as long as it is.</summary>
public abstract class LineLayout : LayoutGroup
{
    public float spacing;

    /// <summary>The children are as wide as the line.</summary>
    public bool fillsAcross;

    /// <summary>The children share the length of the line evenly.</summary>
    public bool fillsAlong;

    /// <summary>The direction in which the children follow each other, y down.</summary>
    protected abstract Vector2 Along { get; }

    protected override Vector2 ContentSize
    {
        get
        {
            var size = Vector2.Zero;
            var count = 0;
            for (var i = 0; i < SceneObject.Children.Count; i++)
            {
                var child = SceneObject.Children[i];
                if (!child.IsActiveSelf) continue;
                size = Vector2.Max(size, child.Rect.Size) * Across + (size + child.Rect.Size) * Along;
                count++;
            }
            return size + Math.Max(0, count - 1) * spacing * Along;
        }
    }

    private Vector2 Across => Vector2.One - Along;

    internal override void SizeChildren()
    {
        if (!fillsAcross && !fillsAlong) return;
        var count = CountActiveChildren();
        var share = (Room - Math.Max(0, count - 1) * spacing * Along) / Math.Max(1, count);

        for (var i = 0; i < SceneObject.Children.Count; i++)
        {
            var child = SceneObject.Children[i];
            if (!child.IsActiveSelf) continue;
            child.Rect.Size = (fillsAcross ? Room : child.Rect.Size) * Across + (fillsAlong ? share : child.Rect.Size) * Along;
        }
    }

    internal override void PlaceChildren()
    {
        var content = ContentSize;
        var at = Begin(content);
        for (var i = 0; i < SceneObject.Children.Count; i++)
        {
            var child = SceneObject.Children[i];
            if (!child.IsActiveSelf) continue;
            var gap = (content - child.Rect.Size) * Across * new Vector2((int)align / 2f, (int)height / 2f);
            Place(child, at + gap);
            at += (child.Rect.Size + new Vector2(spacing)) * Along;
        }
    }
}

public sealed class HorizontalLayout : LineLayout
{
    protected override Vector2 Along => Vector2.UnitX;
}

public sealed class VerticalLayout : LineLayout
{
    protected override Vector2 Along => Vector2.UnitY;
}
