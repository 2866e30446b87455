namespace KeepTheLamp;

// The pages of the shop take whole lists.
public sealed partial class ShopMgr
{
    /// <param name="id">The row of the pack.</param>
    public ShopSellItem? GetShopInfoByIdx(int id) => GetShopItemList().Find(offer => offer.id == id);

    /// <param name="place">From 1 on.</param>
    public ShopSellItem? GetShopDiamondByIdx(int place) => GetDiamondItemList().ElementAtOrDefault(place - 1);

    /// <param name="place">From 1 on.</param>
    public ShopSellItem? GetShopRdmInfoByIdx(int place) => GetShopRdmItemList().ElementAtOrDefault(place - 1);
}
