namespace KeepTheLamp.Engine;

/// <summary>Base of all that can be seen on a UI canvas: pictures, texts and plain areas. Each fills the rectangle of its object.</summary>
public abstract class Graphic : Component, IOnCanvas, IColored
{
    public Color color = Color.White;

    /// <summary>Whether a finger can touch it. Through mere decoration it touches what lies behind.</summary>
    public bool isTouchable = true;

    public Material? material;

    /// <summary>
    /// The colour while a button is pressed or disabled; null for <see cref="color"/>. Its opacity is multiplied with that of the colour.
    /// </summary>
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

    /// <summary>Whether a finger at this point of the rectangle, as seen from the pivot, touches the graphic.</summary>
    protected internal virtual bool IsAt(Vector2 point) => true;
}
