namespace KeepTheLamp;

/// <summary>The radio log: all that was said and found in this run, the newest first.</summary>
public sealed class MissionHistoryDialog : QBDialogBasic
{
    public ObjectTemplate PrefabCellRender;
    public SceneObject listRoot;
    public SceneObject emptyNote;

    public override void OnShow()
    {
        var history = Current.Run.talkHistoryVoList;
        emptyNote.SetActive(history.Count == 0);
        listRoot.DestroyChildren();
        listRoot.Rect.AnchoredPosition = Vector2.Zero;
        foreach (var entry in history.OrderBy(entry => entry.time).Reverse())
            PrefabCellRender.Copy<MissionHistoryCellRender>(listRoot).Refresh(entry);
    }
}
