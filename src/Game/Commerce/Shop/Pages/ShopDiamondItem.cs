namespace KeepTheLamp;

/// <summary>Diamonds, paid at the till.</summary>
public sealed class ShopDiamondItem : ShopOfferItem
{
    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_DIAMOND;

    public override void Refresh()
    {
        base.Refresh();
        itemIcon.SetItemNum(Offer.gainDiamondNum);
    }
}
