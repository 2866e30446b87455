namespace KeepTheLamp;

/// <summary>A blueprint. It is bought once and kept for good.</summary>
public sealed class ShopTuZhiItem : ShopOfferItem
{
    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_TUZHI;
}
