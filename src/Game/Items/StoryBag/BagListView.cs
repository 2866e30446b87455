namespace KeepTheLamp;

/// <summary>A grid of things from the bag of the story mode. Its screen says which, and what a tap does.</summary>
public sealed class BagListView : Component, ListViewDelegate
{
    public ObjectTemplate cellPrefab;
    public Vector2 cellSize;

    /// <summary>A shorter list is filled up with empty cells.</summary>
    public int fewestCells;

    /// <summary>Stands in the place of an empty list.</summary>
    public SceneObject nothing;

    private List<BagShowItem> entries = [];

    /// <summary>Kept apart until the list is measured anew: one that is still gliding asks for its old cells.</summary>
    private List<BagShowItem>? coming;

    private BagShowItem? toBeSeen;

    public Action<BagShowItem>? Tapped { get; set; }

    /// <summary>Adds the screen's own marks to a cell that was just filled.</summary>
    public Action<BagShowItem, ItemView>? Filled { get; set; }

    /// <summary>The step of the guide that points at an entry.</summary>
    public Func<BagShowItem, int> GuideStepOf { get; set; } = _ => GuideStep.None;

    /// <summary>The cells follow at the end of the frame, once for any number of changes.</summary>
    public void Show(IEnumerable<BagShowItem> shown) => coming = [.. shown];

    public void ToStart() => GetComponent<ScrollView>()!.ToStart();

    /// <summary>Scrolls to an entry of the list that was just given to <see cref="Show"/>.</summary>
    public void MoveTo(BagShowItem entry) => toBeSeen = entry;

    public int CellCount() => entries.Count == 0 ? 0 : Math.Max(entries.Count, fewestCells);

    public Vector2 CellSizeByIndex(int index) => cellSize;

    public RectTransform CellAtIndex(RectTransform? cell, int index)
    {
        var place = cell != null ? cell.SceneObject : cellPrefab.Copy(SceneObject);
        var (view, isEmpty) = (place.Find("View")!.GetComponent<ItemView>()!, index >= entries.Count);
        place.Name = isEmpty ? "Empty" : Invariant($"{entries[index].itemType}{entries[index].id}");
        place.Find("Empty")!.SetActive(isEmpty);
        view.SceneObject.SetActive(!isEmpty);
        if (!isEmpty) Fill(view, entries[index]);
        return place.Rect;
    }

    protected override void OnLateFrame()
    {
        if (coming == null) return;

        (entries, coming) = (coming, null);
        nothing.SetActive(entries.Count == 0);
        var list = GetComponent<ListView>()!;
        list.SetViewDelegate(this);
        list.ReloadData();
        if (toBeSeen is { } entry) list.ScrollTo(entries.IndexOf(entry));
        toBeSeen = null;
    }

    private void Fill(ItemView view, BagShowItem entry)
    {
        view.SetItemId(entry.id, entry.itemType, showBagCount: true);
        view.SetTagVisible(entry.IsWorn);
        view.SetTouchAction(_ =>
        {
            ButtonEvents.Play(SoundManger.FX.GUI_Click);
            Tapped?.Invoke(entry);
        });
        Filled?.Invoke(entry, view);
        GuideMgr.Instance.RegisteOnly(GuideStepOf(entry), view.SceneObject);
    }
}
