namespace KeepTheLamp;

/// <summary>Shown when the server doesn't know of a payment yet. Its button asks again.</summary>
public sealed class PayManualRefreshDialog : QBDialogBasic, IShow<Purchase>
{
    private Purchase purchase;

    public void OnShow(Purchase unconfirmed) => purchase = unconfirmed;

    public void OnClickRefreshBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        purchase.Check(isByHand: true, () =>
        {
            if (!purchase.IsDelivered) GUIFlyMsgManger.Say("FlyMsg_13");
            else if (QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.PayManualRefreshDialog)) Close();
        });
    }
}
