namespace KeepTheLamp;

/// <summary>
/// A shorter form of <see cref="ItemDetailUI"/> for an item from the bag, with the same buttons, but without values. Only scripts open it.
/// </summary>
public sealed class BagItemInfoDialog : QBDialogBasic, IShow<ItemVo>
{
    public Image icon;
    public Text itemNameTF;
    public Text itemDescTF;
    public ItemActions actions;

    public void OnShow(ItemVo item)
    {
        icon.picture = ItemArt.Icon(item.metaID);
        itemNameTF.text = ReformDataMgr.Instance.GetItemNameByReformLv(item.metaID, item.reformLv);
        itemDescTF.text = QuillBoxFacade.I18N.DescriptionOf(item.metaID);
        actions.Show(item, Close);
    }
}
