namespace KeepTheLamp;

/// <summary>Keeps fingers off while something must not be disturbed, such as a crafting effect.</summary>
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
