namespace KeepTheLamp;

/// <summary>Buys a hero or a tool with the money of the account.</summary>
public static class AccountPurchase
{
    /// <param name="handOut">Called when the server has agreed and the price is paid. Without enough money, the player is told so
    /// instead.</param>
    public static void Buy(string metaID, int price, bool isForCoins, Action handOut)
    {
        var account = Current.Account;
        if ((isForCoins ? account.coins : account.diamond) < price)
        {
            var reason = QuillBoxFacade.I18N.GetText(isForCoins ? "Error_05" : "Error_04");
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.UICOMMON_SHOW_ERROR_MSG, reason);
        }
        else if (isForCoins) NetworkServerVerify.instance.OnBuyOutGameItemWithCoins(metaID, () => Pay(account.SubCoins));
        else NetworkServerVerify.instance.OnBuyShopItemWithDiamon(metaID, () => Pay(account.SubDiamond));

        void Pay(Action<int> take)
        {
            take(price);
            handOut();
            VoManger.instance.Save();
        }
    }
}
