namespace KeepTheLamp;

/// <summary>Zooms the scene by two fingers or the mouse wheel.</summary>
public sealed class TouchMgr : Singleton<TouchMgr>
{
    private float oldDistance;
    private bool isTouchUI;

    /// <summary>0 is the usual view, 1 the closest. It stays the same from building to building.</summary>
    public float Zoom { get; private set; }

    private static float Range => GameVariable.CameraMainSize - GameVariable.CameraMinSize;

    /// <summary>Zooms by two fingers. Called in each frame.</summary>
    public void HandleMtlTouch()
    {
        var touches = Input.Touches;
        if (touches.Count < 2) return;

        // The last two fingers count, since an earlier one may be on the joystick.
        var distance = Vector2.Distance(touches[^2].Position, touches[^1].Position);
        if (touches[^1].Phase == TouchPhase.Began) isTouchUI = Tools.Instance.IsTouchOverUI();
        else if (!isTouchUI && distance != oldDistance) HandleCamera(oldDistance - distance);
        oldDistance = distance;
    }

    /// <param name="offset">By how many pixels the fingers have moved towards each other.</param>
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
