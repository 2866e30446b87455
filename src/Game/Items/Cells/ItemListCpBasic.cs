namespace KeepTheLamp;

/// <summary>The part of a dialog that shows a list of items as a grid of cells, and empty cells below them.</summary>
public abstract class ItemListCpBasic : QBDialogComponent
{
    private const int FewestRows = 10;

    public ObjectTemplate CellRenderPrefab;

    /// <summary>Holds the cells, mostly in a <see cref="GridLayout"/>.</summary>
    public SceneObject listRootGo;

    private readonly List<ItemCellRenderBasic> mAllItemCellRenderList = [];

    public IReadOnlyList<ItemCellRenderBasic> Cells => mAllItemCellRenderList;

    public void Refresh()
    {
        foreach (var cell in mAllItemCellRenderList) PoolMgr.Instance.ReuseObject(cell.SceneObject);
        mAllItemCellRenderList.Clear();

        foreach (var vo in GetSourceItemVoList()) AddStacks(vo);
        mAllItemCellRenderList.Sort(Compare);
        if (listRootGo.GetComponent<GridLayout>() is { fixedColumns: > 0 } grid) FillWithEmptyItem(grid.fixedColumns);
        for (var i = 0; i < mAllItemCellRenderList.Count; i++) mAllItemCellRenderList[i].SceneObject.SiblingIndex = i;
    }

    protected abstract IReadOnlyList<ItemVo> GetSourceItemVoList();

    /// <summary>Before a cell with an item in it is drawn.</summary>
    protected virtual void SetCellRenderProperty(ItemCellRenderBasic cellRender) { }

    private static int Compare(ItemCellRenderBasic one, ItemCellRenderBasic other)
    {
        var (a, b) = (one.vo!, other.vo!);
        if (a.isWear != b.isWear) return b.isWear.CompareTo(a.isWear);
        if (a.metaID != b.metaID) return b.meta!.sortOrder.CompareTo(a.meta!.sortOrder);
        return (b.reformLv, other.num).CompareTo((a.reformLv, one.num));
    }

    private void AddStacks(ItemVo vo)
    {
        if (vo.meta is not { } item) return;
        for (var left = vo.num; left > 0;)
        {
            var count = Math.Max(Math.Min(left, item.stack), 1);
            var cell = AddCell();
            SetCellRenderProperty(cell);
            cell.Fill(vo, count);
            left -= count;
        }
    }

    /// <summary>Up to the end of a row, and always one empty cell at least: the bag never looks full.</summary>
    private void FillWithEmptyItem(int columns)
    {
        var rows = Math.Max(mAllItemCellRenderList.Count / columns + 1, FewestRows);
        while (mAllItemCellRenderList.Count < rows * columns) AddCell().Fill(null, 0);
    }

    private ItemCellRenderBasic AddCell()
    {
        var cell = PoolMgr.Instance.GetObject(CellRenderPrefab, Vector2.Zero, listRootGo)!.GetComponent<ItemCellRenderBasic>()!;
        mAllItemCellRenderList.Add(cell);
        return cell;
    }
}
