namespace KeepTheLamp;

/// <summary>The lines of one page of the rankings.</summary>
public sealed class RankList : Component, ListViewDelegate
{
    private static readonly Vector2 lineSize = new(620, 51);

    public ObjectTemplate cellTemplate;
    public ListView listView;

    private int curPageId;
    private RankDataInfo[] curData = [];

    /// <summary>Shows a page. If it hasn't been loaded yet, it is requested, and stays empty until then.</summary>
    public void SwitchPage(int pageId)
    {
        var known = RankDataMgr.Instance.GetRankDataByType(pageId);
        if (known == null) ServerDataMgr.Instance.OnRankListRequest(pageId);
        (curPageId, curData) = (pageId, known?.rankDataInfo ?? []);
        listView.SetViewDelegate(this);
        listView.ReloadData();
    }

    public Vector2 CellSizeByIndex(int index) => lineSize;

    public int CellCount() => curData.Length;

    public RectTransform CellAtIndex(RectTransform? cell, int index)
    {
        if (cell == null) cell = cellTemplate.Copy().Rect;
        cell.GetComponent<RankListItem>()!.SetInfo(curPageId, curData[index], curData[0].param);
        return cell;
    }
}
