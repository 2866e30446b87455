namespace KeepTheLamp;

/// <summary>
/// A list of any length that has cells only for its visible entries: a cell that leaves the view is filled again for the next entry that
/// enters it. With the part "ScrollList" the cells are rows; with "ScrollGrid" as many stand side by side as fit.
/// </summary>
public sealed class ListView : Component
{
    public RectTransform? content;

    /// <summary>When false, each entry keeps its own cell.</summary>
    public bool IsReuser = true;

    private readonly Dictionary<int, RectTransform> cellList = [];
    private readonly Stack<RectTransform> reUseCellList = [];
    private readonly List<int> leaving = [];
    private float[] starts = [0];
    private bool isGrid;
    private int count;
    private int columns = 1;
    private ScrollView scrollRect;
    private ListViewDelegate? ViewDelegate;

    public bool IsVertical => scrollRect.vertical;

    /// <summary>The number of existing cells, visible or waiting.</summary>
    internal int CellObjects => cellList.Count + reUseCellList.Count;

    private int Rows => starts.Length - 1;

    private float Offset => IsVertical ? content!.AnchoredPosition.Y : -content!.AnchoredPosition.X;

    public void SetViewDelegate(ListViewDelegate viewDelegate) => ViewDelegate = viewDelegate;

    public Vector2 GetContentSize() => content!.SizeDelta;

    /// <summary>
    /// To be called after the data has changed. Cells are filled again where they are, so that one that is being pressed still gets its
    /// click.
    /// </summary>
    public void ReloadData()
    {
        MeasureCells();
        ParkCells(0, count - 1);
        while (reUseCellList.TryPop(out var spare)) spare.SceneObject.Destroy();
        foreach (var (index, cell) in cellList.ToArray()) ShowCell(index, cell);
        UpdateListView();
    }

    /// <summary>Scrolls just far enough that an entry is completely visible.</summary>
    public void ScrollTo(int index)
    {
        if (index < 0 || index >= count) return;

        var (row, at) = (index / columns, content!.AnchoredPosition);
        var offset = MathF.Min(starts[row], MathF.Max(Offset, starts[row + 1] - Along(((RectTransform)content.Parent!).Size)));
        content.AnchoredPosition = IsVertical ? at with { Y = offset } : at with { X = -offset };
        UpdateListView();
    }

    /// <summary>The row at an offset; on the border between two it is the earlier one.</summary>
    internal int GetListIndexByPos(float offset)
    {
        var found = Array.BinarySearch(starts, offset);
        return Math.Clamp((found < 0 ? ~found : found) - 1, 0, Math.Max(Rows - 1, 0));
    }

    protected override void OnCreate()
    {
        scrollRect = GetComponent<ScrollView>()!;
        if (content == null) content = SceneObject.Find("Viewport/Content")!.Rect;
        scrollRect.Changed += UpdateListView;

        // The layout is only read here and then switched off, since it would arrange the existing cells as if there were no others.
        isGrid = content.GetComponent<GridLayout>() != null;
        foreach (var part in content.SceneObject.Components)
        {
            if (part is LayoutGroup or SizeFitter) part.enabled = false;
        }
    }

    private void MeasureCells()
    {
        count = ViewDelegate?.CellCount() ?? 0;
        columns = isGrid && count > 0 ? Math.Max(1, (int)(content!.Size.X / ViewDelegate!.CellSizeByIndex(0).X)) : 1;
        starts = new float[(count + columns - 1) / columns + 1];
        for (var row = 0; row < Rows; row++) starts[row + 1] = starts[row] + Along(ViewDelegate!.CellSizeByIndex(row * columns));
        content!.SizeDelta = IsVertical ? new Vector2(0, starts[^1]) : new Vector2(starts[^1], 0);
    }

    private void UpdateListView()
    {
        var first = GetListIndexByPos(Offset) * columns;
        var last = (GetListIndexByPos(Offset + Along(SceneObject.Rect.Size)) + 1) * columns - 1;
        if (IsReuser) ParkCells(first, last);

        ViewDelegate?.StartUpdate();

        // The data may have fewer entries now: a list that is still moving gets here before it is reloaded.
        last = Math.Min(last, Math.Min(count, ViewDelegate?.CellCount() ?? 0) - 1);
        for (var index = first; index <= last; index++)
        {
            if (!cellList.ContainsKey(index)) ShowCell(index, reUseCellList.TryPop(out var parked) ? parked : null);
        }
    }

    private void ParkCells(int first, int last)
    {
        leaving.Clear();
        foreach (var index in cellList.Keys)
        {
            if (index < first || index > last) leaving.Add(index);
        }
        foreach (var index in leaving)
        {
            cellList.Remove(index, out var cell);
            cell!.SceneObject.SetActive(false);
            reUseCellList.Push(cell);
        }
    }

    private void ShowCell(int index, RectTransform? used)
    {
        if (ViewDelegate!.CellAtIndex(used, index) is not { } cell) return;

        if (cell.Parent != content) cell.SceneObject.SetParent(content!.SceneObject);
        cell.SceneObject.SetActive(true);
        Place(cell, index);
        cellList[index] = cell;
    }

    /// <summary>Puts a cell at its place in the list, whatever its pivot is. Across the list it keeps its own anchors.</summary>
    private void Place(RectTransform cell, int index)
    {
        var (start, place) = (starts[index / columns], Vector2.Zero);
        if (IsVertical)
        {
            (cell.AnchorMin, cell.AnchorMax) = (cell.AnchorMin with { Y = 1 }, cell.AnchorMax with { Y = 1 });
            place.Y = -start - (1 - cell.Pivot.Y) * cell.Size.Y;
        }
        if (!IsVertical || isGrid)
        {
            (cell.AnchorMin, cell.AnchorMax) = (cell.AnchorMin with { X = 0 }, cell.AnchorMax with { X = 0 });
            place.X = (isGrid ? index % columns * ViewDelegate!.CellSizeByIndex(0).X : start) + cell.Pivot.X * cell.Size.X;
        }
        cell.AnchoredPosition = place;
    }

    private float Along(Vector2 size) => IsVertical ? size.Y : size.X;
}
