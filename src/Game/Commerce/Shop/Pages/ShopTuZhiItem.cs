namespace KeepTheLamp;

/// <summary>The card of a blueprint, which is bought once and kept for all runs.</summary>
public sealed class ShopTuZhiItem : ShopOfferItem
{
    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_TUZHI;
}
