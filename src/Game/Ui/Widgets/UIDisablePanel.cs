namespace KeepTheLamp;

/// <summary>Stops all touches while something must not be interrupted, such as the making of an item.</summary>
public sealed class UIDisablePanel : Component
{
    public SceneObject mBlocker;

    public static bool IsOn => SceneObject.FindAll<UIDisablePanel>().Exists(panel => panel.mBlocker.IsActive);

    protected override void OnActive()
    {
        mBlocker.SetActive(false);
        Listen(DelegateMgr.Instance.onDisableUI, mBlocker.SetActive);
    }
}
