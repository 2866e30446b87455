namespace KeepTheLamp;

/// <summary>Moves with the camera, but not as far, so that the object seems to be far away.</summary>
public sealed class QBParallaxTarget : Component
{
    public bool enableXDirection;
    public bool enableYDirection;

    /// <summary>At 0 the object moves as far as the camera, at 1 it stays in its place.</summary>
    public float movePercent = 1f;

    private Camera? mMainCamera;
    private Vector2 mCameraInitPosV3;
    private Vector2 mTargetInitPosV3;

    protected override void OnStart()
    {
        mTargetInitPosV3 = Transform.Position;
        mMainCamera = Camera.Main;
        if (mMainCamera != null) mCameraInitPosV3 = mMainCamera.Transform.Position;
    }

    protected override void OnLateFrame()
    {
        if (mMainCamera == null) return;

        var camera = mMainCamera.Transform.Position;
        var place = camera - (camera - mCameraInitPosV3) * movePercent;
        Transform.Position = new Vector2(enableXDirection ? place.X : mTargetInitPosV3.X, enableYDirection ? place.Y : mTargetInitPosV3.Y);
    }
}
