namespace KeepTheLamp;

/// <summary>Base of screens whose cells show a small card with an explanation. The card is closed when the screen opens again.</summary>
public abstract class BaseItemTipsUI : BaseUI
{
    protected ItemTipsView? itemTipsView;

    protected override void OnInactive()
    {
        if (itemTipsView != null) itemTipsView.SetViewVisible(false);
    }
}
