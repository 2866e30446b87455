namespace KeepTheLamp;

/// <summary>The panel with the contents and the price of the chosen card, and the button that buys it.</summary>
public sealed class ShopDetailPanel : Component
{
    public Image picture;
    public Text nameTxt;
    public Text descTxt;
    public ItemIcon[] goods = [];
    public Text canBuyTxt;
    public AddOrSubPanel addOrSubPanel;
    public Image costImg;
    public Text priceTxt;
    public Button buyBtn;

    public int Count => addOrSubPanel.Count;

    public static void ShowGoods(ItemIcon[] cells, MetaCombineInfo[] items)
    {
        foreach (var (index, cell) in cells.Index())
        {
            cell.SceneObject.SetActive(index < items.Length);
            if (index >= items.Length) continue;

            var item = items[index];
            cell.DisplayAsInventoryIcon(item.metaID, item.num, item.reformLv);
            cell.label.SceneObject.SetActive(item.num > 0);
            cell.SetClickDetail(item.metaID, item.reformLv);
        }
    }

    public void Show(PrestigeInfo row)
    {
        Describe(ItemArt.Folder + row.ID, row.name, QuillBoxFacade.I18N.DescriptionOf(row.ID));
        ShowGoods(goods, [new MetaCombineInfo { metaID = row.ID, num = row.count }]);
        if (row.time != 0) ShowLeft(PrestigeGoods.Left(row));

        var most = PrestigeGoods.MostToBuy(row);
        ShowPrice(PrestigeGoods.MoneyPicture(row), PrestigeGoods.PriceText(row, 1), isShort: most == 0 && PrestigeGoods.Left(row) > 0);
        buyBtn.interactable = PrestigeGoods.Left(row) > 0;
        addOrSubPanel.SceneObject.SetActive(most > 1);
        addOrSubPanel.SetMaxMinNum(most, 1);
        addOrSubPanel.SetValueChangeAction(count => priceTxt.text = PrestigeGoods.PriceText(row, count));
    }

    public void Show(MetaShopItem offer)
    {
        var isSoldOut = ShopDialogMgr.IsSoldOut(offer);
        Describe(ShopDialogMgr.PictureOf(offer), ShopDialogMgr.NameOf(offer), ShopDialogMgr.DescriptionOf(offer));
        ShowGoods(goods, GoodsOf(offer));
        if (offer.Page == ShopItemType.BuJi) ShowLeft(ShopDialogMgr.Left(offer));
        else if (isSoldOut) Remark(LanguageConfig.Instance.GetUIStr("PrestigeShopUI6"), Palette.Harm);

        ShowPrice(ShopDialogMgr.MoneyPicture(offer), ShopDialogMgr.PriceText(offer),
            isShort: !isSoldOut && !ShopDialogMgr.CanAfford(offer));
        buyBtn.interactable = !isSoldOut;
    }

    private static MetaCombineInfo[] GoodsOf(MetaShopItem offer) => offer.Page switch
    {
        ShopItemType.Diamond => [new MetaCombineInfo { metaID = GlobalConfig.DIAMOND_META_ID, num = offer.gainDiamondNum }],
        ShopItemType.TuZhi when ShopDialogMgr.NextBlueprint(offer) is { } next => [new MetaCombineInfo { metaID = next }],
        ShopItemType.TuZhi when !offer.IsFromList => [new MetaCombineInfo { metaID = offer.unlockMetaID }],
        _ => ShopDialogMgr.GoodsIn(offer),
    };

    private void Describe(string picturePath, string name, string description)
    {
        picture.picture = ItemArt.At(picturePath);
        nameTxt.text = name;
        descTxt.text = description;
        canBuyTxt.text = "";
        addOrSubPanel.Clear();
        addOrSubPanel.SceneObject.SetActive(false);
    }

    private void ShowLeft(int left) =>
        Remark(string.Format(LanguageConfig.Instance.GetUIStr("PrestigeShopUI2"), left), left > 0 ? Palette.Better : Palette.Harm);

    private void Remark(string text, Color color) => (canBuyTxt.text, canBuyTxt.color) = (text, color);

    private void ShowPrice(string moneyPicture, string price, bool isShort)
    {
        costImg.picture = ItemArt.At(moneyPicture);
        priceTxt.text = price;
        priceTxt.color = isShort ? Palette.Harm : Palette.Text;
    }
}
