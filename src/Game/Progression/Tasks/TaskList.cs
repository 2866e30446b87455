namespace KeepTheLamp;

/// <summary>Base of the tabs of the task screen.</summary>
public abstract class TaskList : Component, ListViewDelegate
{
    private const float Gap = 8;

    public ObjectTemplate cellTemplate;
    public ListView listView;

    /// <summary>Shown when the list is empty.</summary>
    public SceneObject nothing;

    private bool isStale;

    public abstract int CellCount();

    public Vector2 CellSizeByIndex(int index) => cellTemplate.Root.Rect.SizeDelta + new Vector2(0, Gap);

    public RectTransform CellAtIndex(RectTransform? cell, int index)
    {
        var row = cell != null ? cell.SceneObject : cellTemplate.Copy(SceneObject);
        row.Name = Invariant($"{cellTemplate.Root.Name}{index}");
        UpdateItem(row, index);
        return row.Rect;
    }

    protected abstract void UpdateItem(SceneObject row, int index);

    protected override void OnActive()
    {
        GetComponent<ScrollView>()!.ToStart();
        UpdateView();
        Listen(DelegateMgr.Instance.taskRefresh, UpdateView);
    }

    protected override void OnLateFrame()
    {
        if (!isStale) return;

        isStale = false;
        nothing.SetActive(CellCount() == 0);
        listView.SetViewDelegate(this);
        listView.ReloadData();
    }

    private void UpdateView() => isStale = true;
}
