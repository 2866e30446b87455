namespace KeepTheLamp.Engine;

/// <summary>
/// A UI within the scene, such as the buttons over a trader's head. It has an ordinary place; the rectangles below it are
/// usually scaled by 0.01, which makes their units those of the art.
/// </summary>
public sealed class SceneCanvas : SceneGraphic, ICanvas
{
    public Vector2 ScreenToWorld(Vector2 screen) => Camera.Main is { } camera ? camera.ScreenToWorld(screen) : screen;

    public Vector2 WorldToScreen(Vector2 world) => Camera.Main is { } camera ? camera.WorldToScreen(world) : world;

    protected internal override void Draw(Painter painter, Color tint)
    {
        var opacity = painter.Opacity;
        painter.Opacity *= color.A;
        CanvasTree.Draw(SceneObject, painter);
        painter.Opacity = opacity;
    }

    // It lies below all canvases of the screen, which are touched first.
    protected override void OnActive() => Canvases.Add(this, int.MinValue);

    protected override void OnInactive() => Canvases.Remove(this);
}
