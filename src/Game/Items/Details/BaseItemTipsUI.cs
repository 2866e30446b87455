namespace KeepTheLamp;

/// <summary>A screen whose cells explain themselves in a tip, which is gone when the screen opens the next time.</summary>
public abstract class BaseItemTipsUI : BaseUI
{
    protected ItemTipsView? itemTipsView;

    protected override void OnInactive()
    {
        if (itemTipsView != null) itemTipsView.SetViewVisible(false);
    }
}
