namespace KeepTheLamp;

/// <summary>The button that opens the shop: during a run on the page with supplies, else on that with diamonds.</summary>
public sealed class InGameShopBtn : Component
{
    public bool isInGame = true;

    public void OnClickShopBtn() => PrestigeShopUI.Open(isInGame ? ShopItemType.BuJi : ShopItemType.Diamond);
}
