namespace KeepTheLamp;

/// <summary>
/// One of the two grids of <see cref="ItemSwithDialog"/>. Both listen to changes of the chest, since every move changes it.
/// </summary>
public sealed class SwitchItemDialogChestPanelCp(SwitchItemDialogChestPanelCp.TYPE type) : ItemListCpBasic
{
    public enum TYPE { SEARCH_CHEST, BAG }

    private ChestVo Chest => ((ItemSwithDialog)owner).chestVo;

    public override void OnShow()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.CHEST_VO_CHANGE), Refresh);
        ShowFromStart();
    }

    protected override IReadOnlyList<ItemVo> GetSourceItemVoList() =>
        type == TYPE.BAG ? Current.Player.bagList : Chest.itemVoList;

    protected override void SetCellRenderProperty(ItemCellRenderBasic cellRender) => ((SwitchItemCellRender)cellRender).chestVo = Chest;
}
