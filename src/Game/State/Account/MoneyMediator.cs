namespace KeepTheLamp;

/// <summary>
/// Passes changes of money on to the shop and the screens of the story mode, which listen to those of all the hero's values.
/// </summary>
public sealed class MoneyMediator : QBMediatorBasic
{
    public override void RegisterEvent() => QuillBoxFacade.NOTIFY.AddListener(
        NotifyConfig.OUT_GAME_VO_CHANGE, () => DelegateMgr.Instance.LoginFinishListener.Send());
}
