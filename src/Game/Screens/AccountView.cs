namespace KeepTheLamp;

/// <summary>Base of views that show something of the account, such as money or the chosen hero. They are updated when it changes.</summary>
public abstract class AccountView : Component
{
    public abstract void Refresh();

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.OUT_GAME_VO_CHANGE), Refresh);
        Refresh();
    }
}
