namespace KeepTheLamp;

/// <summary>
/// The screen with the values and description of an item, for both modes. An item from the bag of the survival game also has its buttons.
/// </summary>
public sealed class ItemDetailUI : BaseUI
{
    private const float PlainHeight = 291;
    private const float HeightWithButtons = 356;

    public RectTransform bg;
    public Text title;
    public Text weightTxt;

    /// <summary>For the story mode.</summary>
    public ItemView itemView;

    /// <summary>For the survival game.</summary>
    public ItemIcon itemIcon;

    public ItemEffectRow effects;
    public AttributeList attributeList;

    /// <summary>Where the item comes from.</summary>
    public Text originTxt;

    public ItemActions actions;
    public SceneObject goShopBtn;

    private (ShopItemType page, string id)? shopLink;

    /// <summary>Shows a thing of the story mode.</summary>
    public void SetItemId(int id, BagItemType type, AttributeOpenType showBagInfo)
    {
        Prepare(StoryItem.Of(id, type).Name, row: null, isStory: true);
        itemView.SetItemId(id, type, showBagCount: false);
        attributeList.SetId(id, type is BagItemType.Equip or BagItemType.Weapon ? type : BagItemType.Item, showBagInfo);
    }

    /// <summary>Shows an item of the survival game.</summary>
    public void SetOldModId(string metaID, int count, int reformLv)
    {
        var row = MetaItemConfig.instance.GetMetaItemByID(metaID);
        Prepare(ReformDataMgr.Instance.GetItemNameByReformLv(metaID, reformLv), row, isStory: false);
        itemIcon.DisplayAsInventoryIcon(metaID, count, reformLv);
        itemIcon.label.SceneObject.SetActive(count > 1);
        attributeList.SetIdMod1(metaID, reformLv);
    }

    public void SetOldModBagItemByVo(ItemVo itemVo)
    {
        SetOldModId(itemVo.metaID, itemVo.num, itemVo.reformLv);
        attributeList.SetPiece(itemVo);
        Offer(itemVo);
    }

    public void OnClickGoShopBtn()
    {
        Close();
        if (shopLink is var (page, id)) PrestigeShopUI.Open(page, id);
    }

    private static (ShopItemType, string)? ShopLinkOf(MetaItem? row)
    {
        // The offer is shown only during a run, since there is no bag otherwise.
        if (row == null || !Current.Run.isValidData || UIMgr.Instance.CheckUIIsOpen(nameof(PrestigeShopUI))) return null;
        if (row.isPrestige) return (ShopItemType.Prestige, row.ID);
        return row.goShop != "" && MetaItemConfig.instance.GetMetaShopItemByID(row.goShop) is { } offer ? (offer.Page, offer.ID) : null;
    }

    private void Prepare(string name, MetaItem? row, bool isStory)
    {
        title.text = name;
        itemView.SceneObject.SetActive(isStory);
        itemIcon.SceneObject.SetActive(!isStory);
        effects.Show(row);
        originTxt.text = ItemOrigin.Of(row);
        originTxt.SceneObject.SetActive(originTxt.text != "");
        weightTxt.text = row is { weight: not 0 }
            ? string.Format(LanguageConfig.Instance.GetUIStr("ItemDetailUI01"), WeightText.Of(row.weight))
            : "";
        shopLink = ShopLinkOf(row);
        Offer(null);
    }

    private void Offer(ItemVo? item)
    {
        bg.Size = bg.Size with { Y = item == null && shopLink == null ? PlainHeight : HeightWithButtons };
        goShopBtn.SetActive(item == null && shopLink != null);
        actions.Show(item, Close);
    }
}
