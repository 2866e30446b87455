namespace KeepTheLamp;

/// <summary>Asks how many of a stack to move between the bag and a chest.</summary>
public sealed class BagItemSwitchUI : CountChooserUI
{
    private SwitchItemCellRender.TYPE from;
    private ChestVo chestVo;

    public void SetInfo(ItemVo vo, ChestVo chest, int count, SwitchItemCellRender.TYPE type)
    {
        (chestVo, from) = (chest, type);
        var isIntoBag = from != SwitchItemCellRender.TYPE.BAG;
        Offer(vo, count, isIntoBag, room: isIntoBag ? Current.Player.GetCanSwitchItemByVo(vo) : null);
    }

    protected override string WeightWith(int added) =>
        WeightText.Of(Current.Player.GetBagItemTotalWeight() + added, Current.Vitals.maxWeight);

    protected override void Move(ItemVo item, int count) => SwitchItemCellRender.AskToMove(from, item, chestVo, count);
}
