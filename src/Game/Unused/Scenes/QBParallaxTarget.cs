namespace KeepTheLamp;

/// <summary>Moves with the camera, but not as far, so that the object seems to be far away.</summary>
public sealed class QBParallaxTarget : Component
{
    public bool enableXDirection;
    public bool enableYDirection;

    /// <summary>At 0 the object moves as far as the camera, at 1 it stays in its place.</summary>
    public float movePercent = 1f;

    private Camera? mainCamera;
    private Vector2 cameraStart;
    private Vector2 ownStart;

    protected override void OnStart()
    {
        ownStart = Transform.Position;
        mainCamera = Camera.Main;
        if (mainCamera != null) cameraStart = mainCamera.Transform.Position;
    }

    protected override void OnLateFrame()
    {
        if (mainCamera == null) return;

        var camera = mainCamera.Transform.Position;
        var place = camera - (camera - cameraStart) * movePercent;
        Transform.Position = new Vector2(enableXDirection ? place.X : ownStart.X, enableYDirection ? place.Y : ownStart.Y);
    }
}
