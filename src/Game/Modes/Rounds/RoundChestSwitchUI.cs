namespace KeepTheLamp;

/// <summary>Asks how many of a stack to move into the chest for the next city or out of it.</summary>
public sealed class RoundChestSwitchUI : CountChooserUI
{
    private bool isIntoChest;

    private static RoundVo Round => VoManger.instance.roundVo;

    public void SetInfo(ItemVo vo, int count, RoundSwitchItem.TYPE type)
    {
        isIntoChest = type == RoundSwitchItem.TYPE.OWN_LIST;
        Offer(vo, count, isIntoBag: !isIntoChest, room: isIntoChest ? Round.GetCanSwitchItemByVo(vo) : null);
    }

    protected override string WeightWith(int added) =>
        WeightText.Of(Round.GetRoundChestTotalWeight() + added, RoundChestMgr.Instance.GetChestMaxWeight());

    protected override void Move(ItemVo item, int count)
    {
        if (isIntoChest) RoundChestMgr.Instance.Pack(item, count);
        else RoundChestMgr.Instance.Unpack(item, count);
    }
}
