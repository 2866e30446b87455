namespace KeepTheLamp;

/// <summary>Sells through the store of the program that the game runs in. That store doesn't report failed payments.</summary>
public class QBSDKGamePurchaseAgent : IGamePurchaseAgent
{
    public void BuyShopItemWithCrash(string shopMetaID, Action<int> finishCallback, Action? onErrorCallback) =>
        QBSDK.instance.Pay(shopMetaID, finishCallback);

    public virtual bool IsCanResotreAllProduct() => false;

    public virtual void ResotreAllProduct(Action<bool> resultCallback)
    {
        Log.Error("QBSDK can't restore product");
        resultCallback(false);
    }

    public string GetPriceString(string shopMetaID) =>
        MetaItemConfig.instance.GetMetaShopItemByID(shopMetaID)?.priceString ?? GamePurchaseFacade.NoPrice;

    public bool IsInitialized() => true;
}
