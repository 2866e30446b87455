namespace KeepTheLamp;

/// <summary>The page with the packs that are always on offer.</summary>
public sealed class ItemShopListView : ShopListView<ItemShopInfo>
{
    protected override string CardPath => GlobalConfig.ItemShopPath;

    protected override List<ShopSellItem> CaculateData() => ShopMgr.Instance.GetShopItemList();

    protected override void UpdateShopItemView(ItemShopInfo card, ShopSellItem offer, int place) =>
        card.Show(offer, ShopMgr.Packs, offer.id);

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.shopRefresh, UpdateView);
    }
}
