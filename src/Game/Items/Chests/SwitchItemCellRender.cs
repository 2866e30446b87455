namespace KeepTheLamp;

/// <summary>A cell whose stack moves to the other side at a tap. A long press asks how many.</summary>
public sealed class SwitchItemCellRender : PressItemCellRenderBase
{
    /// <summary>Where the cell is. Those of <see cref="SAFE_HOUSE_CHEST"/> can only be looked at.</summary>
    public enum TYPE { BAG, SEARCH_CHEST, SAFE_HOUSE_CHEST }

    public TYPE type;

    public ChestVo chestVo { get; set; }

    /// <summary>How many of this stack the other side has room for.</summary>
    private int Movable => type == TYPE.BAG ? num : Math.Min(num, Current.Player.GetCanSwitchItemByVo(vo!));

    public static void AskToMove(TYPE from, ItemVo item, ChestVo chest, int count) => QuillBoxFacade.NOTIFY.Broadcast(
        from == TYPE.BAG ? NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_BAG_ITEM : NotifyConfig.SWITCH_ITEM_DIALOG_CLICK_SEARCH_CHEST_ITEM,
        item, chest, count);

    // At least one, even if none fits: then the player is told why not.
    protected override void OnClickFun()
    {
        if (type != TYPE.SAFE_HOUSE_CHEST) AskToMove(type, vo!, chestVo, Math.Max(1, Movable));
    }

    protected override void OnLongPressFunc()
    {
        if (type != TYPE.SAFE_HOUSE_CHEST && num > 1 && Movable >= 1)
            UIMgr.Instance.Open<BagItemSwitchUI>().SetInfo(vo!, chestVo, num, type);
        else OnClickFun();
    }
}
