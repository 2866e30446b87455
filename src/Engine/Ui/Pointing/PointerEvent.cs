namespace KeepTheLamp.Engine;

/// <summary>What a finger is doing to the UI. The object is used again for the next event, so copy what you want to keep.</summary>
public sealed class PointerEvent(int finger)
{
    /// <summary>The <see cref="Touch.Id"/>.</summary>
    public int Finger { get; } = finger;

    /// <summary>In pixels of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>In pixels of the screen, since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>The topmost object under the finger that can be touched, whether or not it handles the event.</summary>
    public SceneObject? Target { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Where the finger is, as seen from the pivot of a rectangle.</summary>
    public Vector2 PointIn(RectTransform rect) => Canvases.ScreenToLocal(rect, Position);
}
