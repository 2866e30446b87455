namespace KeepTheLamp;

/// <summary>All about one item, in either mode. For one from the bag of the run it offers what can be done with it.</summary>
public sealed class ItemDetailUI : BaseUI
{
    private const float PlainHeight = 291;
    private const float HeightWithButtons = 335;

    public RectTransform bg;
    public Text title;
    public Text weightTxt;

    /// <summary>For the story mode.</summary>
    public ItemView itemView;

    /// <summary>For the survival game.</summary>
    public ItemIcon itemIcon;

    public ItemEffectRow effects;
    public AttributeList attributeList;
    public ItemActions actions;

    /// <summary>A thing of the story mode.</summary>
    public void SetItemId(int id, BagItemType type, AttributeOpenType showBagInfo)
    {
        Prepare(StoryItem.Of(id, type).Name, row: null, isStory: true);
        itemView.SetItemId(id, type, showBagCount: false);
        attributeList.SetId(id, type is BagItemType.Equip or BagItemType.Weapon ? type : BagItemType.Item, showBagInfo);
    }

    /// <summary>An item of the survival game.</summary>
    public void SetOldModId(string metaID, int count, int reformLv)
    {
        Prepare(ReformDataMgr.Instance.GetItemNameByReformLv(metaID, reformLv), MetaItemConfig.instance.GetMetaItemByID(metaID), isStory: false);
        itemIcon.DisplayAsInventoryIcon(metaID, count, reformLv);
        itemIcon.label.SceneObject.SetActive(count > 1);
        attributeList.SetIdMod1(metaID, reformLv);
    }

    public void SetOldModBagItemByVo(ItemVo itemVo)
    {
        SetOldModId(itemVo.metaID, itemVo.num, itemVo.reformLv);
        Offer(itemVo);
    }

    private void Prepare(string name, MetaItem? row, bool isStory)
    {
        title.text = name;
        itemView.SceneObject.SetActive(isStory);
        itemIcon.SceneObject.SetActive(!isStory);
        effects.Show(row);
        weightTxt.text = row is { weight: not 0 }
            ? string.Format(LanguageConfig.Instance.GetUIStr("ItemDetailUI01"), WeightText.Of(row.weight))
            : "";
        Offer(null);
    }

    private void Offer(ItemVo? item)
    {
        bg.Size = bg.Size with { Y = item == null ? PlainHeight : HeightWithButtons };
        actions.Show(item, Close);
    }
}
