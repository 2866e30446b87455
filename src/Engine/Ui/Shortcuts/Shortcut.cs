namespace KeepTheLamp.Engine;

/// <summary>
/// Lets a key press its object just as a finger would, while the object is visible and nothing lies in front of it. Of several objects
/// with the same key, only the topmost is pressed.
/// </summary>
public sealed class Shortcut : Component, IOnCanvas
{
    public Key key;

    /// <summary>A second key that does the same.</summary>
    public Key otherKey;

    /// <summary>
    /// Whether a key does nothing here that has pressed something else a moment ago. This is for buttons that pay or can't be taken back:
    /// the player may still be tapping the key that has opened their window.
    /// </summary>
    public bool ignoresDoubleTap;

    /// <summary>How far the key drags the object, before its scale. A joystick has a shortcut for each direction.</summary>
    public Vector2 drag;

    internal bool Steers => drag != Vector2.Zero;

    internal bool IsHeld => IsActive && (Input.IsHeld(key) || Input.IsHeld(otherKey));

    internal bool WasReleased => IsActive && (Input.WasReleased(key) || Input.WasReleased(otherKey));

    /// <summary>Whether the object is visible, with nothing in front of it.</summary>
    public bool IsInReach => IsActive && Canvases.ObjectAt(ScreenPoint(Vector2.Zero)) is { } top && top.IsWithin(SceneObject);

    internal Vector2 ScreenPoint(Vector2 fromMiddle) =>
        Canvases.LocalToScreen(SceneObject.Rect, SceneObject.Rect.LocalArea.Center + fromMiddle);

    protected override void OnActive() => Shortcuts.Add(this);

    protected override void OnInactive() => Shortcuts.Remove(this);
}
