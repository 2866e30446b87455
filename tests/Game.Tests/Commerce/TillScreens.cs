/*
 * Brings up the pay, advert and manual refresh dialogs by calling the SDK or the dialog manager
 * directly, without a way through the shop.
 */
namespace KeepTheLamp.Tests.Commerce;

public static class TillScreens
{
    [ScreenState]
    public static void StoreDialog(LoggedInGame game)
    {
        var bill = new PayData { productName = "680" + QuillBoxFacade.I18N.GetText("Common_Diamond"), payFee = 6800 };
        // The answer is ignored, as the state just needs the dialog open.
        GameSDK.Instance.Pay(Json.Write(bill), _ => { });
    }

    [ScreenState]
    public static void AdvertDialog(LoggedInGame game)
    {
        GameSDK.Instance.ShowAd(() => { });
        game.Step(seconds: 2);
    }

    [ScreenState]
    public static void PayManualRefreshDialog(LoggedInGame game) =>
        QBDialogManger.Instance.Open<PayManualRefreshDialog>(
            dialog => dialog.OnShow(new Purchase(ShopIds.SixtyDiamonds, "order-1", _ => { })));
}
