namespace KeepTheLamp;

/// <summary>A cell of the bag dialog. A tap opens the item with its buttons.</summary>
public sealed class BagDialogListCellRender : ItemCellRenderBasic
{
    protected override void OnClickCellRender()
    {
        if (vo != null) UIMgr.Instance.Open<ItemDetailUI>().SetOldModBagItemByVo(vo);
    }
}
