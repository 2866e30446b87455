/*
 * Rebuilds the rows from the run's history in OnShow alone, so an entry added while the log is
 * open appears at the next showing.
 */
namespace KeepTheLamp;

/// <summary>The radio log: all that was said and found in this run, the newest first.</summary>
public sealed class MissionHistoryDialog : QBDialogBasic
{
    private const int FewestRows = 3;
    private const float MostRows = 5.5f;
    private const float RowHeight = 88;
    private const float HeightWithoutRows = 108;

    public ObjectTemplate PrefabCellRender;
    public SceneObject listRoot;
    public SceneObject emptyNote;

    public override void OnShow()
    {
        var history = Current.Run.talkHistoryVoList.FindAll(entry => entry.IsInLog);
        emptyNote.SetActive(history.Count == 0);
        // No entries give 108 + 3 * 88 = 372, ten give 108 + 5.5 * 88 = 592.
        var height = HeightWithoutRows + Math.Clamp(history.Count, FewestRows, MostRows) * RowHeight;
        SceneObject.Rect.Size = SceneObject.Rect.Size with { Y = height };
        listRoot.DestroyChildren();
        listRoot.Rect.AnchoredPosition = Vector2.Zero;
        // Reverse turns entries of equal time round too: the one further down the history comes
        // first.
        foreach (var entry in history.OrderBy(entry => entry.time).Reverse())
            PrefabCellRender.Copy<MissionHistoryCellRender>(listRoot).Refresh(entry);
    }
}
