namespace KeepTheLamp.Engine;

/// <summary>
/// A key that presses its object as a finger would: not while something lies above it, and with all that follows from a
/// touch. A joystick has one for each direction.
/// </summary>
public sealed class Shortcut : Component, IOnCanvas
{
    // No finger of a hand or mouse has a number below it.
    private const int KeyFinger = -100;

    public Key key;

    /// <summary>Does the same.</summary>
    public Key otherKey;

    /// <summary>How far the finger then moves, in the object's own measures.</summary>
    public Vector2 drag;

    private Pointer? finger;

    private bool IsHeld => Input.IsHeld(key) || Input.IsHeld(otherKey);

    protected override void OnFrame()
    {
        if (finger is not null) Hold(finger);
        else if (Input.WasPressed(key) || Input.WasPressed(otherKey)) Press();
    }

    protected override void OnInactive() => LetGo();

    private void Press()
    {
        var middle = ScreenPoint(Vector2.Zero);
        if (Canvases.ObjectAt(middle) is not { } top || !top.IsWithin(SceneObject)) return;
        var pressing = finger = new Pointer(KeyFinger - (int)key, middle);
        pressing.MoveTo(middle);
        // Whoever hears of it may have switched this off.
        if (finger == pressing) pressing.Press();
    }

    private void Hold(Pointer pressing)
    {
        if (!IsHeld) LetGo();
        // It trembles as a real one does: of two keys held on one joystick, the other goes on when one is let go.
        else if (drag != Vector2.Zero) pressing.MoveTo(ScreenPoint(drag * (1 + Time.FrameCount % 2 * 0.05f)));
    }

    private void LetGo()
    {
        var lifted = finger;
        finger = null;
        lifted?.Release();
        lifted?.Leave();
    }

    private Vector2 ScreenPoint(Vector2 fromMiddle) =>
        Canvases.LocalToScreen(SceneObject.Rect, SceneObject.Rect.LocalArea.Center + fromMiddle);
}
