namespace KeepTheLamp;

/// <summary>The card of diamonds that are sold for money in the story mode.</summary>
public sealed class DiamondShopInfo : Component
{
    public Image icon;
    public Text itemname;
    public Text num;
    public Text addNum;
    public Text cash;
    public Button buyBtn;

    /// <summary>The label that recommends an offer.</summary>
    public SceneObject tag;
    public Text tips;

    public void Show(ShopSellItem offer)
    {
        var atTheTill = MetaItemConfig.instance.GetMetaShopItemByID(offer.metaID)!;
        icon.picture = ItemArt.At(ShopDialogMgr.PictureOf(atTheTill));
        itemname.text = ShopDialogMgr.NameOf(atTheTill);
        num.text = Invariant($"X{offer.num - offer.addNum}");
        addNum.text = offer.addNum > 0 ? string.Format(QuillBoxFacade.I18N.GetText("ShopListUI_OnTop"), offer.addNum) : "";
        cash.text = CashPrice.Of(offer.metaID);
        tips.text = offer.name;
        tag.SetActive(offer.name != "");
        ButtonEvents.Bind(buyBtn, () => ShopDialogMgr.Order(NotifyConfig.SHOP_DIALOG_BUY_DIAMOND, atTheTill), SoundManger.FX.GUI_Click);
    }
}
