namespace KeepTheLamp;

/// <summary>Carries out all purchases for money, whichever store is connected.</summary>
public sealed class GamePurchaseFacade : Singleton<GamePurchaseFacade>
{
    public const string NoPrice = "---";

    private readonly IGamePurchaseAgent agent = new QBSDKGamePurchaseAgent();

    public static GamePurchaseFacade instance => Instance;

    public bool isInitialized => agent.IsInitialized();

    public void ManualInit() => Log.Info("GamePurchaseFacade Manual Init Complete");

    /// <inheritdoc cref="IGamePurchaseAgent.BuyShopItemWithCrash"/>
    public void BuyShopItemWithCash(string shopMetaID, Action<int> finishCallback, Action? onErrorCallback = null)
    {
        agent.BuyShopItemWithCrash(shopMetaID, finishCallback, onErrorCallback);
        GameStatistics.instance.CustomEvent("WantBuyItemWithCash", ("MetaID", shopMetaID));
    }

    public bool IsCanResotreAllProduct() => agent.IsCanResotreAllProduct();

    public void ResotreAllProduct(Action<bool> resultCallback)
    {
        if (IsCanResotreAllProduct()) agent.ResotreAllProduct(resultCallback);
    }

    public string GetPriceString(string shopMetaID) => isInitialized ? agent.GetPriceString(shopMetaID) : NoPrice;
}
