namespace KeepTheLamp;

/// <summary>A grid of things from the story mode's bag. The screen decides which, and what a tap does.</summary>
public sealed class BagListView : Component, ListViewDelegate
{
    public ObjectTemplate cellPrefab;
    public Vector2 cellSize;

    /// <summary>The smallest number of cells. A shorter list is filled up with empty ones.</summary>
    public int fewestCells;

    /// <summary>Shown when the list is empty.</summary>
    public SceneObject nothing;

    private List<BagShowItem> entries = [];

    /// <summary>
    /// The next entries. They are kept here until the list is reloaded, since a list that is still moving asks for its old entries.
    /// </summary>
    private List<BagShowItem>? coming;

    private BagShowItem? toBeSeen;

    public Action<BagShowItem>? Tapped { get; set; }

    /// <summary>Called for each filled cell, so that the screen can add its own marks.</summary>
    public Action<BagShowItem, ItemView>? Filled { get; set; }

    /// <summary>Gives the step of the guide that points at an entry.</summary>
    public Func<BagShowItem, int> GuideStepOf { get; set; } = _ => GuideStep.None;

    /// <summary>Sets the entries. The cells are filled at the end of the frame.</summary>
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
