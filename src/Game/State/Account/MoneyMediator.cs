namespace KeepTheLamp;

/// <summary>The shop and the screens of the story mode hear of money together with the hero's other values.</summary>
public sealed class MoneyMediator : QBMediatorBasic
{
    public override void RegisterEvent() => QuillBoxFacade.NOTIFY.AddListener(
        NotifyConfig.OUT_GAME_VO_CHANGE, () => DelegateMgr.Instance.LoginFinishListener.Send());
}
