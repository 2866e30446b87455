namespace KeepTheLamp;

/// <summary>A cell of <see cref="RoundChestDialog"/>. A tap moves its stack across, a long press asks how many.</summary>
public sealed class RoundSwitchItem : PressItemCellRenderBase
{
    public enum TYPE { ROUND_CHEST, OWN_LIST }

    public TYPE type;
    public Text weightTxt;

    private int Room => VoManger.instance.roundVo.GetCanSwitchItemByVo(vo!);

    public override void Refresh()
    {
        weightTxt.text = vo == null ? "" : WeightText.Of(vo.meta!.weight * num);
        base.Refresh();
    }

    // At least one, even if none fits: then the player is told why not.
    protected override void OnClickFun()
    {
        if (type == TYPE.OWN_LIST) RoundChestMgr.Instance.Pack(vo!, Math.Clamp(Room, 1, num));
        else RoundChestMgr.Instance.Unpack(vo!, vo!.num);
    }

    protected override void OnLongPressFunc()
    {
        if (num > 1 && (type == TYPE.ROUND_CHEST || Room >= 1)) UIMgr.Instance.Open<RoundChestSwitchUI>().SetInfo(vo!, num, type);
        else OnClickFun();
    }
}
