namespace KeepTheLamp.Engine;

/// <summary>
/// A key that presses its object as a finger would: not while it is hidden or something lies above it, and with all that
/// follows from a touch. Of several controls with the same key only the topmost hears it.
/// </summary>
public sealed class Shortcut : Component, IOnCanvas
{
    public Key key;

    /// <summary>Does the same.</summary>
    public Key otherKey;

    /// <summary>How far the finger moves at once, in the object's own measures. A joystick has a shortcut for each direction.</summary>
    public Vector2 drag;

    internal bool Steers => drag != Vector2.Zero;

    internal bool IsHeld => IsActive && (Input.IsHeld(key) || Input.IsHeld(otherKey));

    internal bool WasReleased => IsActive && (Input.WasReleased(key) || Input.WasReleased(otherKey));

    /// <summary>It shows, and nothing lies above it.</summary>
    public bool IsInReach => IsActive && Canvases.ObjectAt(ScreenPoint(Vector2.Zero)) is { } top && top.IsWithin(SceneObject);

    internal Vector2 ScreenPoint(Vector2 fromMiddle) =>
        Canvases.LocalToScreen(SceneObject.Rect, SceneObject.Rect.LocalArea.Center + fromMiddle);

    protected override void OnActive() => Shortcuts.Add(this);

    protected override void OnInactive() => Shortcuts.Remove(this);
}
