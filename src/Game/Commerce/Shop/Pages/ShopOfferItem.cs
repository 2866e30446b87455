namespace KeepTheLamp;

/// <summary>Base of the cards for offers of the shop's table.</summary>
public abstract class ShopOfferItem : PrestigeShopItem
{
    public override bool IsSoldOut => ShopDialogMgr.IsSoldOut(Offer);

    protected MetaShopItem Offer => MetaItemConfig.instance.GetMetaShopItemByID(shopItemID)!;

    protected abstract string PurchaseEvent { get; }

    public override void Refresh()
    {
        itemIcon.SetIconByPath(ShopDialogMgr.PictureOf(Offer));
        Label(ShopDialogMgr.NameOf(Offer), ShopDialogMgr.MoneyPicture(Offer), ShopDialogMgr.PriceText(Offer));
    }

    public override void ShowIn(ShopDetailPanel detail) => detail.Show(Offer);

    public override void OnClickBuyBtn(int count) => ShopDialogMgr.Order(PurchaseEvent, Offer);
}
