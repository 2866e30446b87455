namespace KeepTheLamp;

/// <summary>Gives its camera the view for which the scene was drawn.</summary>
public sealed class CameraAdjustSize : Component
{
    private const float FullHeight = 1242f;

    public ADJUST_TYPE adjustType;

    /// <summary>The height in pixels for which the size of the camera was chosen.</summary>
    public int devHeight = 720;

    public enum ADJUST_TYPE { LOCK_WIDTH, LOCK_HEIGHT }

    protected override void OnCreate()
    {
        if (adjustType == ADJUST_TYPE.LOCK_HEIGHT) GetComponent<Camera>()!.size *= FullHeight / devHeight;
        Destroy();
    }
}
