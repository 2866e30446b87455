namespace KeepTheLamp;

/// <summary>The card of diamonds that are sold for money.</summary>
public sealed class ShopDiamondItem : ShopOfferItem
{
    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_DIAMOND;

    public override void Refresh()
    {
        base.Refresh();
        itemIcon.SetItemNum(Offer.gainDiamondNum);
    }
}
