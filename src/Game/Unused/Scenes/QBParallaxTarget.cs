namespace KeepTheLamp;

/// <summary>Moves with the camera, but not as far, as everything does that is far away.</summary>
public sealed class QBParallaxTarget : Component
{
    public bool enableXDirection;
    public bool enableYDirection;

    /// <summary>0 goes all the way with the camera, 1 stays where it was seen first.</summary>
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
