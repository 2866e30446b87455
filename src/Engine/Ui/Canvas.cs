namespace KeepTheLamp.Engine;

/// <summary>
/// A UI over the whole screen. It is laid out for one size and grows with the screen. The objects below it are drawn in the order
/// of the tree.
/// </summary>
public sealed class Canvas : Component, ICanvas, IOverlay, IOnCanvas
{
    public Vector2 designSize = new(1280, 720);

    /// <summary>Which size of the design the screen keeps: 0 the width, 1 the height. Null makes the whole design fit.</summary>
    public float? match;

    /// <summary>
    /// Gives the canvas its place in the world, where it just fills the view. Without one, a unit of the world is a pixel of
    /// the screen.
    /// </summary>
    public Camera? camera;

    /// <summary>Canvases with a greater order lie above the others.</summary>
    [Field]
    public int order
    {
        get;
        set
        {
            field = value;
            if (!IsActive) return;
            // Takes its new place among the other canvases.
            OnInactive();
            OnActive();
        }
    }

    int IOverlay.Order => order;

    public Vector2 ScreenToWorld(Vector2 screen) => camera != null ? camera.ScreenToWorld(screen) : screen;

    public Vector2 WorldToScreen(Vector2 world) => camera != null ? camera.WorldToScreen(world) : world;

    void IOverlay.Draw(Painter painter, Vector2 size)
    {
        if (camera != null) painter.View = camera.ToPixels(size) * painter.View;
        CanvasTree.Draw(SceneObject, painter);
    }

    internal void FitScreen()
    {
        var (lower, upper) = (ScreenToWorld(Vector2.Zero), ScreenToWorld(App.ScreenSize));
        var grown = App.ScreenSize / designSize;
        var scale = match is { } share ? MathF.Pow(grown.X, 1 - share) * MathF.Pow(grown.Y, share) : MathF.Min(grown.X, grown.Y);

        var rect = SceneObject.Rect;
        rect.SizeDelta = App.ScreenSize / scale;
        rect.LocalScale = new Vector2((upper.Y - lower.Y) / rect.SizeDelta.Y);
        rect.Position = Vector2.Lerp(lower, upper, 0.5f);
    }

    protected override void OnActive()
    {
        // A canvas within another one is only a part of it.
        if (!ReferenceEquals(Canvases.Of(SceneObject), this)) return;
        FitScreen();
        Screen.Add(this);
        Canvases.Add(this, order);
    }

    protected override void OnInactive()
    {
        Screen.Remove(this);
        Canvases.Remove(this);
    }
}
