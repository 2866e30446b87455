using Pb;

namespace KeepTheLamp;

/// <summary>
/// Carries out a purchase for money, one at a time: the server makes an order, the store takes the money, and the server confirms the
/// payment. A payment that isn't confirmed here stays with the server, and its goods come with the next login.
/// </summary>
public sealed class QBSDKPayLogicHelper
{
    private const int TicksBetweenChecks = 20;
    private const int ChecksBeforeAskingByHand = 2;
    private const int IdentityUnknown = 1;

    private Purchase? unconfirmed;
    private bool isAsking;
    private int checks;
    private int ticksToNextCheck;

    private static bool IsAskingByHand => QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.PayManualRefreshDialog);

    /// <param name="finishCallback">Called after the payment, with the number of diamonds that the player has now.</param>
    public void RunPayLogic(string shopMetaID, Action<int> finishCallback)
    {
        if (unconfirmed != null || IsAskingByHand)
        {
            GUIFlyMsgManger.Say("FlyMsg_13");
            return;
        }

        var request = new GamePayDataRequest
        {
            Channel = GlobalConfig.CHANNEL_ID, Uuid = Current.Account.playerID, ProductId = shopMetaID, GameVersion = App.Version,
        };
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: true, IfLost.AskPlayer);
        proxy.SendRequest(GameConst.GamePayDataRequest, request, GamePayDataResponse.Parser, order =>
            OnReceiveShopOrderID(order, new Purchase(shopMetaID, order.OrderId, finishCallback)));
    }

    /// <summary>Called ten times a second. Every two seconds it asks the server about the payment.</summary>
    public void OnTimer()
    {
        if (unconfirmed == null || isAsking || ticksToNextCheck-- > 0) return;

        ticksToNextCheck = TicksBetweenChecks;
        isAsking = true;
        Tools.Instance.ShowLoading(true);
        unconfirmed.Check(isByHand: false, OnReceiveLoopCheckPayResult);
    }

    private void OnReceiveShopOrderID(GamePayDataResponse order, Purchase purchase)
    {
        if (order.ErrorCode == 0)
        {
            Log.Info("[QBSDK]: receive pay OrderID: " + order.OrderId);
            GameSDK.Instance.Pay(order.PayData, receipt => OnReceivePayResultNew(purchase, receipt));
        }
        else if (order.ErrorCode == IdentityUnknown)
            UIMgr.Instance.OpenTips(LanguageConfig.Instance.GetUIStr("AuthenticationUI2"), () => UIMgr.Instance.Open<AuthenticationUI>());
        else NetworkNotices.ShowRefusal(order.ErrorCode);
    }

    private void OnReceivePayResultNew(Purchase purchase, string receipt)
    {
        if (purchase.IsDelivered) return;

        // The store has sent its proof, so the dialog with the button is no longer needed.
        if (IsAskingByHand) QBDialogManger.Instance.CloseDialog(DialogConfig.PayManualRefreshDialog);
        purchase.Receipt = receipt;
        unconfirmed = purchase;
        checks = ticksToNextCheck = 0;
        Tools.Instance.ShowLoading(true);
    }

    private void OnReceiveLoopCheckPayResult()
    {
        isAsking = false;
        var purchase = unconfirmed!;
        if (!purchase.IsDelivered && ++checks < ChecksBeforeAskingByHand) return;

        unconfirmed = null;
        Tools.Instance.ShowLoading(false);
        if (!purchase.IsDelivered) QBDialogManger.Instance.Open<PayManualRefreshDialog>(dialog => dialog.OnShow(purchase));
    }
}
