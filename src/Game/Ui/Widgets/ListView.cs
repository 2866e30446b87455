namespace KeepTheLamp;

/// <summary>
/// A list of any length that has cells only for what can be seen: those that leave the view are filled anew for those that
/// enter it.
/// </summary>
public sealed class ListView : Component
{
    public RectTransform? content;

    /// <summary>Off: cells that left the view stay as they are.</summary>
    public bool IsReuser = true;

    private readonly Dictionary<int, RectTransform> cellList = [];
    private readonly Stack<RectTransform> reUseCellList = [];
    private readonly List<int> leaving = [];
    private float[] starts = [0];
    private ScrollView scrollRect;
    private ListViewDelegate? ViewDelegate;

    public bool IsVertical => scrollRect.vertical;

    /// <summary>How many cells exist, seen or waiting.</summary>
    internal int CellObjects => cellList.Count + reUseCellList.Count;

    private int Count => starts.Length - 1;

    public void SetViewDelegate(ListViewDelegate viewDelegate) => ViewDelegate = viewDelegate;

    public Vector2 GetContentSize() => content!.SizeDelta;

    /// <summary>After the data has changed.</summary>
    public void ReloadData()
    {
        foreach (var cell in cellList.Values.Concat(reUseCellList)) cell.SceneObject.Destroy();
        cellList.Clear();
        reUseCellList.Clear();
        MeasureCells();
        UpdateListView();
    }

    /// <summary>The cell at an offset; on the border between two it is the earlier one.</summary>
    internal int GetListIndexByPos(float offset)
    {
        var found = Array.BinarySearch(starts, offset);
        return Math.Clamp((found < 0 ? ~found : found) - 1, 0, Math.Max(Count - 1, 0));
    }

    protected override void OnCreate()
    {
        scrollRect = GetComponent<ScrollView>()!;
        if (content == null) content = SceneObject.Find("Viewport/Content")!.Rect;
        scrollRect.Changed += UpdateListView;
    }

    private void MeasureCells()
    {
        starts = new float[(ViewDelegate?.CellCount() ?? 0) + 1];
        for (var i = 0; i < Count; i++) starts[i + 1] = starts[i] + Along(ViewDelegate!.CellSizeByIndex(i));
        content!.SizeDelta = IsVertical ? new Vector2(0, starts[^1]) : new Vector2(starts[^1], 0);
    }

    private void UpdateListView()
    {
        var offset = IsVertical ? content!.AnchoredPosition.Y : -content!.AnchoredPosition.X;
        var first = GetListIndexByPos(offset);
        var last = GetListIndexByPos(offset + Along(SceneObject.Rect.Size));
        if (IsReuser) ParkCells(first, last);

        ViewDelegate?.StartUpdate();
        for (var index = first; index <= last && index < Count; index++)
        {
            if (!cellList.ContainsKey(index)) ShowCell(index);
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

    private void ShowCell(int index)
    {
        reUseCellList.TryPop(out var parked);
        if (ViewDelegate!.CellAtIndex(parked, index) is not { } cell) return;

        if (cell.Parent != content) cell.SceneObject.SetParent(content!.SceneObject);
        cell.SceneObject.SetActive(true);
        cell.AnchoredPosition = IsVertical ? new Vector2(0, -starts[index]) : new Vector2(starts[index], 0);
        cellList[index] = cell;
    }

    private float Along(Vector2 size) => IsVertical ? size.Y : size.X;
}
