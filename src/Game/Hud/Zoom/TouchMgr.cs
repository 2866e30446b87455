namespace KeepTheLamp;

/// <summary>Zooms between the usual view and the closest. Two fingers do it, and so does the wheel, which stands in for them.</summary>
public sealed class TouchMgr : Singleton<TouchMgr>
{
    private float oldDistance;
    private bool isTouchUI;

    /// <summary>0 is the usual view and 1 the closest. It goes with the player from house to house.</summary>
    public float Zoom { get; private set; }

    private static float Range => GameVariable.CameraMainSize - GameVariable.CameraMinSize;

    /// <summary>Once a frame.</summary>
    public void HandleMtlTouch()
    {
        var touches = Input.Touches;
        if (touches.Count < 2) return;

        // The last two fingers zoom: an earlier one may be holding the stick.
        var distance = Vector2.Distance(touches[^2].Position, touches[^1].Position);
        if (touches[^1].Phase == TouchPhase.Began) isTouchUI = Tools.Instance.IsTouchOverUI();
        else if (!isTouchUI && distance != oldDistance) HandleCamera(oldDistance - distance);
        oldDistance = distance;
    }

    /// <param name="offset">Pixels by which the fingers have closed.</param>
    public void HandleCamera(float offset)
    {
        if (Range <= 0 || !SceneMgr.Instance.IsCombateScene()) return;
        HandleCameraSize(Math.Clamp(Zoom - offset / GameVariable.CameraChangeSize / Range, 0, 1));
    }

    public void HandleCameraSize(float percent)
    {
        Zoom = percent;
        if (Camera.Main is not { } camera) return;
        camera.size = GameVariable.CameraMainSize - Range * percent;
        DelegateMgr.Instance.changeCameraSize.Send(camera.size);
    }
}
