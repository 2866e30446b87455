namespace KeepTheLamp;

/// <summary>Stops all touches while the survival game plays a scene.</summary>
public sealed class GUITouchDisable : Component
{
    private SceneObject blocker;

    protected override void OnCreate() => blocker = SceneObject.Find("Blocker")!;

    protected override void OnActive()
    {
        // The end of the last block may have been sent while this object was inactive.
        blocker.SetActive(false);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_ENABLE_TOUCH), OnReceiveEnableTouch);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_DISABLE_TOUCH), OnReceiveDisableTouch);
    }

    private void OnReceiveDisableTouch() => blocker.SetActive(true);

    private void OnReceiveEnableTouch() => blocker.SetActive(false);
}
