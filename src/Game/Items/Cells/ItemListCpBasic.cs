namespace KeepTheLamp;

/// <summary>Base of the grids that show a list of items in a dialog, with empty cells at the end.</summary>
public abstract class ItemListCpBasic : QBDialogComponent
{
    private const int FewestRows = 10;

    public ObjectTemplate CellRenderPrefab;

    /// <summary>The parent of the cells, usually with a <see cref="GridLayout"/>.</summary>
    public SceneObject listRootGo;

    private readonly List<ItemCellRenderBasic> allCells = [];

    /// <summary>The numbers that were shown last, to find out what is new; null before a list is shown for the first time.</summary>
    private Dictionary<ItemVo, int>? seen;

    public IReadOnlyList<ItemCellRenderBasic> Cells => allCells;

    /// <summary>Shows the present items. The cells stay in their places and only get other contents.</summary>
    public void Refresh()
    {
        var items = GetSourceItemVoList();
        var stacks = InOrder(items.SelectMany(StacksOf)).ToList();

        KeepCells(CellsFor(stacks.Count));
        foreach (var (index, cell) in allCells.Index())
        {
            if (index >= stacks.Count)
            {
                cell.Fill(null, 0);
                continue;
            }
            var (item, count) = stacks[index];
            SetCellRenderProperty(cell);
            cell.Fill(item, count);
            if (seen != null && CountOf(item) > seen.GetValueOrDefault(item)) cell.Bounce();
        }
        seen = items.ToDictionary(item => item, CountOf);
    }

    /// <summary>To be called when the dialog opens: scrolls to the beginning, and nothing counts as new.</summary>
    protected void ShowFromStart()
    {
        seen = null;
        Refresh();
        listRootGo.GetComponentAbove<ScrollView>()?.ToStart();
    }

    protected abstract IReadOnlyList<ItemVo> GetSourceItemVoList();

    /// <summary>How many of an entry belong into this grid.</summary>
    protected virtual int CountOf(ItemVo item) => item.num;

    protected virtual IEnumerable<(ItemVo Item, int Count)> InOrder(IEnumerable<(ItemVo Item, int Count)> stacks) => stacks
        .OrderByDescending(stack => (stack.Item.isWear, stack.Item.meta!.sortOrder))
        .ThenBy(stack => stack.Item.metaID, StringComparer.Ordinal)
        .ThenByDescending(stack => (stack.Item.reformLv, stack.Count));

    /// <summary>Called for each cell with an item before it is shown.</summary>
    protected virtual void SetCellRenderProperty(ItemCellRenderBasic cellRender) { }

    private IEnumerable<(ItemVo Item, int Count)> StacksOf(ItemVo item)
    {
        if (item.meta == null) yield break;

        var most = Math.Max(item.meta.stack, 1);
        for (var left = CountOf(item); left > 0; left -= most) yield return (item, Math.Min(left, most));
    }

    /// <summary>The number of cells: up to the end of a row, and always at least one empty cell.</summary>
    private int CellsFor(int stacks) => listRootGo.GetComponent<GridLayout>() is { fixedColumns: > 0 and var columns }
        ? Math.Max(stacks / columns + 1, FewestRows) * columns
        : stacks;

    private void KeepCells(int count)
    {
        var cells = allCells;
        while (cells.Count < count)
            cells.Add(PoolMgr.Instance.GetObject(CellRenderPrefab, Vector2.Zero, listRootGo)!.GetComponent<ItemCellRenderBasic>()!);

        foreach (var spare in cells.Skip(count)) PoolMgr.Instance.ReuseObject(spare.SceneObject);
        cells.RemoveRange(count, cells.Count - count);
    }
}
