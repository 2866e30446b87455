namespace KeepTheLamp;

/// <summary>
/// Tells the shop and the screens of the story mode that money has changed: they listen only to the signal for all the hero's values.
/// </summary>
public sealed class MoneyMediator : QBMediatorBasic
{
    public override void RegisterEvent() => QuillBoxFacade.NOTIFY.AddListener(
        NotifyConfig.OUT_GAME_VO_CHANGE, () => DelegateMgr.Instance.LoginFinishListener.Send());
}
