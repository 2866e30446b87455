namespace KeepTheLamp;

/// <summary>Keeps fingers off everything for as long as the survival game wants.</summary>
public sealed class GUITouchDisable : Component
{
    private SceneObject mBlocker;

    protected override void OnCreate() => mBlocker = SceneObject.Find("Blocker")!;

    protected override void OnActive()
    {
        // The end of the last wait may have been told while nobody here was listening.
        mBlocker.SetActive(false);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_ENABLE_TOUCH), OnReceiveEnableTouch);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GUI_DISABLE_TOUCH), OnReceiveDisableTouch);
    }

    private void OnReceiveDisableTouch() => mBlocker.SetActive(true);

    private void OnReceiveEnableTouch() => mBlocker.SetActive(false);
}
