namespace KeepTheLamp;

/// <summary>Shakes the camera when the effect on its object appears.</summary>
public sealed class ShakeCamera : QBRecyclableObject
{
    public bool isShakeOnStart;

    /// <summary>Shakes the camera if a place is in view.</summary>
    public static void IfInView(Vector2 place)
    {
        if (Camera.Main is { } camera && camera.View.Contains(place)) CameraFollow.Main?.Shake();
    }

    protected override void OnRestore()
    {
        if (isShakeOnStart) CameraFollow.Main?.Shake();
    }
}
