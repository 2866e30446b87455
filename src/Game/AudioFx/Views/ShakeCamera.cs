namespace KeepTheLamp;

/// <summary>Part of an effect that one feels in the floor.</summary>
public sealed class ShakeCamera : QBRecyclableObject
{
    public bool isShakeOnStart;

    protected override void OnRestore()
    {
        if (isShakeOnStart) CameraFollow.Main?.Shake();
    }
}
