namespace KeepTheLamp.Engine;

/// <summary>What can be seen on a UI canvas, within the rectangle of its object.</summary>
public abstract class Graphic : Component, IOnCanvas, IColored
{
    public Color color = Color.White;

    /// <summary>Whether it stops a finger. What only decorates lets it through to what lies below.</summary>
    public bool isTouchable = true;

    public Material? material;

    /// <summary>What a button shows in place of the colour while it is pressed or disabled; the opacity of both counts.</summary>
    public Color? StateColor { get; set; }

    Color IColored.Color { get => color; set => color = value; }

    public float Alpha
    {
        get => color.A;
        set => color = color.WithAlpha(value);
    }

    public RectTransform Rect => SceneObject.Rect;

    protected Color ShownColor => StateColor is { } state ? state.WithAlpha(state.A * color.A) : color;

    protected internal abstract void Draw(Painter painter);

    /// <summary>Whether a point, as seen from the pivot, is on it. It lies within the rectangle.</summary>
    protected internal virtual bool IsAt(Vector2 point) => true;
}
