namespace KeepTheLamp;

/// <summary>The card of a box of supplies. Each can be bought only a few times in a run.</summary>
public sealed class ShopBuJiItem : ShopOfferItem
{
    protected override string PurchaseEvent => NotifyConfig.SHOP_DIALOG_BUY_BUJI;

    public override void Refresh()
    {
        base.Refresh();
        itemIcon.SetItemNumWithCostForamt(ShopDialogMgr.GetItemByTimeById(shopItemID), Offer.maxBuyNum, showSubColor: false);
    }
}
