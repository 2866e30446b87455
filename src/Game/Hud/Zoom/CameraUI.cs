/*
 * Keeps the slider and the zoom held by TouchMgr in step. A move of the slider goes to
 * HandleCameraSize, which sets the camera and sends changeCameraSize; OnZoom hears that, corrects
 * the slider and starts the bright time. Pinches are polled in OnFrame and end in the same
 * message.
 */
namespace KeepTheLamp;

/// <summary>The zoom slider. It is faint until the zoom changes, and hidden while the camera shows something else.</summary>
public sealed class CameraUI : Component
{
    private const float BrightSeconds = 2;
    private const float DimAlpha = 0.8f;
    private const float DistanceAside = 200;

    public Slider slider;
    public CanvasGroup controlRoot;

    private Vector2 restingPlace;
    private bool isAside;
    private float brightSecondsLeft;

    /// <summary>Called by the buttons for plus and minus.</summary>
    public void ChangeValue(float value)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        slider.value += value;
    }

    public void UpdateVisible(bool isHidden)
    {
        isAside = isHidden;
        var place = controlRoot.SceneObject.Rect;
        place.KillTweens();
        // Counted from the resting place rather than the present one, so a slide that is cut short
        // or repeated doesn't shift the controls for good.
        place.TweenAnchored(restingPlace + new Vector2(isAside ? DistanceAside : 0, 0), 1).Unscaled();
    }

    protected override void OnCreate()
    {
        restingPlace = controlRoot.SceneObject.Rect.AnchoredPosition;
        controlRoot.alpha = DimAlpha;
        slider.Changed = TouchMgr.Instance.HandleCameraSize;
        EventListen.GetEventListen(slider.SceneObject).onDown += (_, _) => ButtonEvents.Play(SoundManger.FX.GUI_open);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.upGradeSafehouse, UpdateVisible);
        Listen(DelegateMgr.Instance.playCameraEffect, UpdateVisible);
        Listen(DelegateMgr.Instance.changeCameraSize, OnZoom);
    }

    protected override void OnStart()
    {
        // The zoom outlives the scene, so it is applied to the new camera here.
        TouchMgr.Instance.HandleCameraSize(TouchMgr.Instance.Zoom);
        // Restoring the zoom may have started the bright time through OnZoom; clearing it keeps
        // the slider faint at first.
        brightSecondsLeft = 0;
    }

    protected override void OnFrame()
    {
        if (!isAside) TouchMgr.Instance.HandleMtlTouch();
        brightSecondsLeft -= Time.RealDelta;
        // Fades by 1 per real second, so going from 1 down to 0.8 takes 0.2 seconds.
        controlRoot.alpha = brightSecondsLeft > 0 ? 1 : MathF.Max(DimAlpha, controlRoot.alpha - Time.RealDelta);
    }

    private void OnZoom(float size)
    {
        // Set silently, since raising Changed here would call HandleCameraSize again, which sends
        // this same message.
        slider.SetSilently(TouchMgr.Instance.Zoom);
        brightSecondsLeft = BrightSeconds;
    }
}
