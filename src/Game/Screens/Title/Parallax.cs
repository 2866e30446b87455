namespace KeepTheLamp;

/// <summary>Gives the title depth: this layer moves a little against the mouse. Nearer layers move further.</summary>
public sealed class Parallax : Component, IOnCanvas
{
    /// <summary>How far it moves when the mouse is at the edge of the screen, in pixels.</summary>
    public float distance = 10;

    private Vector2 place;
    private Vector2 shift;

    protected override void OnStart() => place = SceneObject.Rect.AnchoredPosition;

    protected override void OnFrame()
    {
        var mouse = (Input.MousePosition ?? App.ScreenSize / 2) / App.ScreenSize * 2 - Vector2.One;
        var wished = -Vector2.Clamp(mouse, -Vector2.One, Vector2.One) * new Vector2(distance, distance / 3);
        shift = Vector2.Lerp(shift, wished, MathF.Min(1, Time.Delta * 2));
        SceneObject.Rect.AnchoredPosition = place + shift;
    }
}
