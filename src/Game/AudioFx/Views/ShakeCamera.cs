namespace KeepTheLamp;

/// <summary>Part of an effect that one feels in the floor.</summary>
public sealed class ShakeCamera : QBRecyclableObject
{
    public bool isShakeOnStart;

    /// <summary>For what may also happen at the other end of the building.</summary>
    public static void IfInView(Vector2 place)
    {
        if (Camera.Main is { } camera && camera.View.Contains(place)) CameraFollow.Main?.Shake();
    }

    protected override void OnRestore()
    {
        if (isShakeOnStart) CameraFollow.Main?.Shake();
    }
}
