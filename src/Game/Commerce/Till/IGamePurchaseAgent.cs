namespace KeepTheLamp;

/// <summary>A store that sells the shop's offers for money.</summary>
public interface IGamePurchaseAgent
{
    /// <param name="finishCallback">Called after the payment, with the number of diamonds that the player has now.</param>
    void BuyShopItemWithCrash(string shopMetaID, Action<int> finishCallback, Action? onErrorCallback);

    bool IsCanResotreAllProduct();

    void ResotreAllProduct(Action<bool> resultCallback);

    string GetPriceString(string shopMetaID);

    bool IsInitialized();
}
