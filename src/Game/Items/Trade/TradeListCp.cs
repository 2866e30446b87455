using static KeepTheLamp.TradeNPCDialogConfig;

namespace KeepTheLamp;

/// <summary>One of the four grids of a trade.</summary>
public sealed class TradeListCp(TYPE type, TradeDialogDTO dto) : ItemListCpBasic
{
    private List<TradeItemData> Entries => dto.GetTradeDataListByType(type);

    public override void OnShow() => ShowFromStart();

    protected override IReadOnlyList<ItemVo> GetSourceItemVoList() => [.. Entries.Select(entry => entry.Source)];

    protected override int CountOf(ItemVo item) => Entries.Find(entry => entry.Source == item)!.num;

    /// <summary>
    /// The order of the stacks. Of the same item, the last stack comes first, so that an incomplete one is before the full ones.
    /// </summary>
    protected override IEnumerable<(ItemVo Item, int Count)> InOrder(IEnumerable<(ItemVo Item, int Count)> stacks) =>
        stacks.Reverse().OrderBy(stack => dto.IsCovered(type, stack.Item)).ThenByDescending(stack => stack.Item.meta!.sortOrder);

    protected override void SetCellRenderProperty(ItemCellRenderBasic cellRender) =>
        ((TradeItemCellRender)cellRender).BelongTo((TradeNPCDialog)owner, type);
}
