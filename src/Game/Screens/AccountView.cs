namespace KeepTheLamp;

/// <summary>Shows something that the account owns or has chosen, and keeps up with it while it is to be seen.</summary>
public abstract class AccountView : Component
{
    public abstract void Refresh();

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.OUT_GAME_VO_CHANGE), Refresh);
        Refresh();
    }
}
