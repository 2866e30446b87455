namespace KeepTheLamp;

/// <summary>Recommends a box of supplies to a player after the first days.</summary>
public sealed class PromoteShopDialog : QBDialogBasic
{
    public const int FirstDay = 2;
    public const int LastDay = 3;

    private const string OfferOfDay2 = "ShopItem002";
    private const string OfferOfDay3 = "ShopItem003";

    public Image icon;
    public Text titleTF;
    public Text descTF;
    public ItemIcon[] goods = [];

    private MetaShopItem offer;

    public override void OnShow()
    {
        // There are texts for these two days only.
        var day = Current.Run.date.day == FirstDay ? FirstDay : LastDay;
        offer = MetaItemConfig.instance.GetMetaShopItemByID(day == FirstDay ? OfferOfDay2 : OfferOfDay3)!;
        titleTF.text = QuillBoxFacade.I18N.GetText($"PromoteShopDialog_Title_{day}");
        descTF.text = QuillBoxFacade.I18N.GetText($"PromoteShopDialog_Desc_{day}");
        ShopDetailPanel.ShowGoods(goods, offer.gainItemList);
        icon.picture = ItemArt.At(ShopDialogMgr.PictureOf(offer));
    }

    public void OnClickGoBtn()
    {
        Close();
        PrestigeShopUI.Open(ShopItemType.BuJi, offer.ID);
    }
}
