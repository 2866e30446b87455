namespace KeepTheLamp;

/// <summary>An effect that moves with the camera, such as rain.</summary>
public sealed class CameraFX : Component
{
    protected override void OnStart()
    {
        var place = Transform.Position;
        if (Camera.Main is { } camera) SceneObject.SetParent(camera.SceneObject);
        Transform.Position = place;
        Destroy();
    }
}
