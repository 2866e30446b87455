namespace KeepTheLamp;

public static class CashPrice
{
    /// <summary>What an offer costs at the till, as it stands on a button.</summary>
    public static string Of(string shopMetaID) => Text(GamePurchaseFacade.instance.GetPriceString(shopMetaID));

    public static string Text(string amount) => string.Format(QuillBoxFacade.I18N.GetText("Store_Price"), amount);
}
