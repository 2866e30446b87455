namespace KeepTheLamp.Engine;

/// <summary>What a finger is doing to the UI. It goes on changing after the event: copy what you want to remember.</summary>
public sealed class PointerEvent(int finger)
{
    /// <summary>The <see cref="Touch.Id"/>.</summary>
    public int Finger { get; } = finger;

    /// <summary>In pixels of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>In pixels of the screen, since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>The object under the finger that can be touched, without regard to who listens.</summary>
    public SceneObject? Target { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Where the finger is, as seen from the pivot of a rectangle.</summary>
    public Vector2 PointIn(RectTransform rect) => Canvases.ScreenToLocal(rect, Position);
}
