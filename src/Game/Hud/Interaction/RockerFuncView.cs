namespace KeepTheLamp;

/// <summary>The button that uses the thing in front of the hero. It is hidden while there is none.</summary>
public sealed class RockerFuncView : Component
{
    public Button button;
    public Image targetSprite;

    private InteractionKind curIndex;

    protected override void OnActive()
    {
        Hide();
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHEST_DIALOG_CLOSE), Hide);
        Listen(DelegateMgr.Instance.updateInteraction, OnFuncChange);
    }

    private void OnFuncChange(bool show, InteractionKind kind, Action? action)
    {
        // The upgrade of the house has its own button.
        if (!show || kind == InteractionKind.HouseUpgrade)
        {
            Hide();
            return;
        }
        button.Clicked = action;
        if (kind == curIndex) return;

        curIndex = kind;
        targetSprite.picture = kind.Icon();
        button.SceneObject.SetActive(true);
        HudMotion.Pop(button.Transform);
    }

    private void Hide()
    {
        (curIndex, button.Clicked) = (InteractionKind.None, null);
        button.SceneObject.SetActive(false);
    }
}
