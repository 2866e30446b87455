namespace KeepTheLamp;

/// <summary>One of the two grids of <see cref="RoundChestDialog"/>.</summary>
public sealed class RoundChestDialogPanelCp(RoundSwitchItem.TYPE type) : ItemListCpBasic
{
    public override void OnShow()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHEST_VO_CHANGE), Refresh);
        ShowFromStart();
    }

    protected override IReadOnlyList<ItemVo> GetSourceItemVoList()
    {
        if (type == RoundSwitchItem.TYPE.ROUND_CHEST) return VoManger.instance.roundVo.roundChest.itemVoList;

        // Without the items that the server keeps: they come along anyway.
        var packable = Current.Player.bagList.FindAll(item => !item.IsCountedByServer);
        foreach (var item in packable) item.sourceFrom = RoundChestMgr.FromBag;
        return packable;
    }
}
