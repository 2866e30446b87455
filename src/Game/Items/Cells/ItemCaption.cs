namespace KeepTheLamp;

/// <summary>A line in a dialog that names the item under the mouse, and otherwise says what a click does.</summary>
public sealed class ItemCaption : Component
{
    public Text label;
    public string hintKey = "";

    private ItemVo? shown;

    public ItemCellRenderBasic? Pointed { get; set; }

    protected override void OnActive()
    {
        Pointed = null;
        Show(null);
    }

    // In each frame, since the cell can get another item while the mouse is over it.
    protected override void OnLateFrame()
    {
        var item = Pointed != null && !Pointed.IsHidden ? Pointed.vo : null;
        if (item != shown) Show(item);
    }

    private void Show(ItemVo? item)
    {
        shown = item;
        label.color = item == null ? Palette.Note : Palette.Text;
        label.text = item == null
            ? QuillBoxFacade.I18N.GetText(hintKey)
            : $"{ReformDataMgr.Instance.GetItemNameByReformLv(item.metaID, item.reformLv)}  ·  {WeightText.Of(item.meta!.weight)}";
    }
}
