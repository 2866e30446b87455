namespace KeepTheLamp;

public static class CashPrice
{
    /// <summary>The text on the button of an offer that is sold for money: its price.</summary>
    public static string Of(string shopMetaID) => Text(GamePurchaseFacade.instance.GetPriceString(shopMetaID));

    public static string Text(string amount) => string.Format(QuillBoxFacade.I18N.GetText("Store_Price"), amount);
}
