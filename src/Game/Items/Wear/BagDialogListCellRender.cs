namespace KeepTheLamp;

/// <summary>A cell of the bag dialog: a tap shows the item and what can be done with it.</summary>
public sealed class BagDialogListCellRender : ItemCellRenderBasic
{
    protected override void OnClickCellRender()
    {
        if (vo != null) UIMgr.Instance.Open<ItemDetailUI>().SetOldModBagItemByVo(vo);
    }
}
