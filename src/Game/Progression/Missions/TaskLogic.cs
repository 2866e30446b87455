namespace KeepTheLamp;

/// <summary>
/// The list of the five parts for the runway, with ticks on those that are found. It opens for a while on the first day and
/// whenever a part was found. At other times it stays closed, since it covers a part of the room.
/// </summary>
public sealed class TaskLogic : SlidingPanel
{
    private const float OpenSeconds = 10;

    /// <summary>The same as <see cref="GlobalConfig.FINAL_MISSION_IDS"/>, in the order in which they are listed.</summary>
    private static readonly string[] itemIds = ["MissionItem04", "MissionItem07", "MissionItem12", "MissionItem08", "MissionItem01"];
    private static readonly Color open = Color.Parse("#bea07ae1");
    private static readonly Color unlit = Color.Parse("#6b7580");

    public Text titleTask;
    public Text[] itemText = [];
    public Image[] itemIcons = [];

    private int found;

    public override void PullPanel()
    {
        base.PullPanel();
        ButtonEvents.Play(SoundManger.FX.GUI_open);
    }

    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.MISSION_HISTORY_VO_CHANGE), OnTalkHistory);
        UpdateView();
        if (Current.Run.date.day == 0) Unfold();
        else StartPushed();
    }

    private void OnTalkHistory()
    {
        var before = found;
        UpdateView();
        if (found > before) Unfold();
    }

    private void Unfold()
    {
        PullPanel();
        AutoPush(OpenSeconds);
    }

    private void UpdateView()
    {
        var run = Current.Run;
        foreach (var (index, item) in itemIds.Index())
        {
            var isFound = run.IsHaveTalkHistory(item);
            itemText[index].text = QuillBoxFacade.I18N.NameOf(item);
            itemText[index].color = isFound ? Done : open;
            itemIcons[index].picture = MissionItemInfoDialog.PictureOf(item);
            itemIcons[index].color = isFound ? Color.White : unlit;
        }
        found = itemIds.Count(run.IsHaveTalkHistory);
        titleTask.text = string.Format(QuillBoxFacade.I18N.GetText("MainUI_MainTask"), $"{found}/{itemIds.Length}");
        titleTask.color = found == itemIds.Length ? Done : open;
    }
}
