/*
 * Takes the odds from DropConfig at the start and serves as the delegate of the list view, giving
 * it the number, size and content of the rows.
 */
namespace KeepTheLamp;

/// <summary>The list of everything that a parcel can contain, with the chances.</summary>
public sealed class ProbabilityUI : BaseUI, ListViewDelegate
{
    public ListView listView;
    public Vector2 cellSize;

    private List<ProbShowItem> showItemList = [];

    public int CellCount() => showItemList.Count;

    public Vector2 CellSizeByIndex(int index) => cellSize;

    public RectTransform CellAtIndex(RectTransform? cell, int index)
    {
        // A cell that is passed in is filled again for this index; a new row is created only
        // without one.
        var view = cell != null ? cell.GetComponent<ProbItemView>()! : Tools.Instance.CreateProbItemView();
        view.Show(showItemList[index]);
        return view.SceneObject.Rect;
    }

    protected override void OnStart()
    {
        showItemList = DropConfig.Instance.GetOdds();
        listView.SetViewDelegate(this);
        listView.ReloadData();
    }
}
