using System.Globalization;

namespace KeepTheLamp;

/// <summary>Purchases in a store that reports them by itself, and that has its own names for the goods.</summary>
public sealed class AppleGamePurchaseAgent : QBSDKGamePurchaseAgent
{
    public override bool IsCanResotreAllProduct() => true;

    public override void ResotreAllProduct(Action<bool> resultCallback) => resultCallback(false);

    public void OnReceiveProductPruchaseFinish(string productID)
    {
        if (MetaItemConfig.instance.GetMetaShopItemByProductID(productID) is not { unlockMetaID.Length: > 0 } offer) return;

        var account = Current.Account;
        if (offer.unlockType != MetaShopItem.UNLOCK_TYPE_ACTOR) account.TryToAddUnlockItem(offer.ID);
        else if (int.TryParse(offer.unlockMetaID, CultureInfo.InvariantCulture, out var hero)) account.TryToUnlockCharactor(hero);
        else Log.Error($"[IAP]: Can't parse unlock metaID {offer.unlockMetaID} to int");
    }
}
