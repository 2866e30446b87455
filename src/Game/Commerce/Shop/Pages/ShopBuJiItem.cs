namespace KeepTheLamp;

/// <summary>A box of supplies. A run can have only so many of each.</summary>
public sealed class ShopBuJiItem : ShopOfferItem
{
    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_BUJI;

    public override void Refresh()
    {
        base.Refresh();
        itemIcon.SetItemNumWithCostForamt(ShopDialogMgr.GetItemByTimeById(shopItemID), Offer.maxBuyNum, showSubColor: false);
    }
}
