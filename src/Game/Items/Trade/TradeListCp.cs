using static KeepTheLamp.TradeNPCDialogConfig;

namespace KeepTheLamp;

/// <summary>One of the four grids of a trade.</summary>
public sealed class TradeListCp(TYPE type, TradeDialogDTO dto) : ItemListCpBasic
{
    private List<TradeItemData> Entries => dto.GetTradeDataListByType(type);

    public override void OnShow() => ShowFromStart();

    protected override IReadOnlyList<ItemVo> GetSourceItemVoList() => [.. Entries.Select(entry => entry.Source)];

    protected override int CountOf(ItemVo item) => Entries.Find(entry => entry.Source == item)!.num;

    protected override bool ComesLast(ItemVo item) => dto.IsCovered(type, item);

    protected override void SetCellRenderProperty(ItemCellRenderBasic cellRender) =>
        ((TradeItemCellRender)cellRender).BelongTo((TradeNPCDialog)mDialog, type);
}
