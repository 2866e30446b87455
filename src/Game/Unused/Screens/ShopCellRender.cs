/*
 * Fills a shop cell from the offer that metaID names, and sends that offer out when the buy button
 * is clicked. OnActive draws the cell and has it redrawn whenever SHOP_DIALOG_REFRESH_UI arrives.
 * Subclasses choose the event for the purchase and add their own parts in Refresh, after the base
 * has filled the shared ones.
 */
namespace KeepTheLamp;

/// <summary>Base of the cells of the <see cref="ShopDialog"/>, each with its own buy button. The template names the offer.</summary>
public abstract class ShopCellRender : Component
{
    public string metaID = "";
    public Image icon;
    public Text nameTF;
    public Text descTF;
    public Image costImg;
    public Text buyPriceTF;
    public Button buyBtn;

    /// <summary>
    /// Looked up anew at each use, so a changed metaID counts from the next Refresh or click. The
    /// id must name an existing offer, because the result is used without a null check.
    /// </summary>
    protected MetaShopItem Offer => MetaItemConfig.instance.GetMetaShopItemByID(metaID)!;

    protected abstract string PurchaseEvent { get; }

    protected virtual void Refresh()
    {
        icon.picture = ItemArt.At(ShopDialogMgr.PictureOf(Offer));
        nameTF.text = ShopDialogMgr.NameOf(Offer);
        descTF.text = ShopDialogMgr.DescriptionOf(Offer);
        costImg.picture = ItemArt.At(ShopDialogMgr.MoneyPicture(Offer));
        buyPriceTF.text = ShopDialogMgr.PriceText(Offer);
        buyBtn.interactable = !ShopDialogMgr.IsSoldOut(Offer);
    }

    protected override void OnCreate() =>
        ButtonEvents.Bind(buyBtn, () => ShopDialogMgr.Order(PurchaseEvent, Offer), SoundManger.FX.GUI_Click);

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.SHOP_DIALOG_REFRESH_UI), Refresh);
        Refresh();
    }
}
