namespace KeepTheLamp;

public sealed class DiamondShopListView : ShopListView<DiamondShopInfo>
{
    protected override string CardPath => GlobalConfig.DiamondShopPath;

    protected override List<ShopSellItem> CaculateData() => ShopMgr.Instance.GetDiamondItemList();

    protected override void UpdateShopItemView(DiamondShopInfo card, ShopSellItem offer, int place) => card.Show(offer);
}
