namespace KeepTheLamp;

/// <summary>Writes the store's price of one offer into the text beside it.</summary>
public sealed class IPAPriceTF : Component
{
    public string shopMetaID = "";

    public void RefreshPrice() => GetComponent<Text>()!.text = GamePurchaseFacade.instance.GetPriceString(shopMetaID);

    protected override void OnStart() => RefreshPrice();
}
