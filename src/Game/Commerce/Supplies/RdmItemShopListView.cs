namespace KeepTheLamp;

/// <summary>The page with the odd shelf, whose offers change every few hours. Each is sold once.</summary>
public sealed class RdmItemShopListView : ShopListView<ItemShopInfo>
{
    protected override string CardPath => GlobalConfig.ItemShopPath;

    protected override List<ShopSellItem> CaculateData() => ShopMgr.Instance.GetShopRdmItemList();

    protected override void UpdateShopItemView(ItemShopInfo card, ShopSellItem offer, int place) =>
        card.Show(offer, ShopMgr.OddShelf, place);

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.rdmShopRefresh, UpdateView);
    }
}
