namespace KeepTheLamp;

/// <summary>The knob of a joystick on the screen that stays in its place. Even a small push steers.</summary>
public sealed class TouchStickMove : Stick, IDrag
{
    public void OnDrag(PointerEvent pointer)
    {
        var push = pointer.PointIn(SceneObject.Parent!.Rect);
        Transform.LocalPosition = WithinRim(push);
        SetDirect((short)(push.X > 0 ? 1 : -1));
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        Transform.LocalPosition = Vector2.Zero;
        SetDirect(0);
    }
}
