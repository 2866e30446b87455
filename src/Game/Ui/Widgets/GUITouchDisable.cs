namespace KeepTheLamp;

/// <summary>Stops all touches while the survival game plays a scene.</summary>
public sealed class GUITouchDisable : Component
{
    private SceneObject mBlocker;

    protected override void OnCreate() => mBlocker = SceneObject.Find("Blocker")!;

    protected override void OnActive()
    {
        // The end of the last block may have been sent while this object was inactive.
        mBlocker.SetActive(false);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_ENABLE_TOUCH), OnReceiveEnableTouch);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_DISABLE_TOUCH), OnReceiveDisableTouch);
    }

    private void OnReceiveDisableTouch() => mBlocker.SetActive(true);

    private void OnReceiveEnableTouch() => mBlocker.SetActive(false);
}
