namespace KeepTheLamp;

/// <summary>Opens the shop: at the supplies within a run, else at the diamonds.</summary>
public sealed class InGameShopBtn : Component
{
    public bool isInGame = true;

    public void OnClickShopBtn() => PrestigeShopUI.Open(isInGame ? ShopItemType.BuJi : ShopItemType.Diamond);
}
