namespace KeepTheLamp;

/// <summary>The five parts that the runway lacks, and which of them have been found.</summary>
public sealed class TaskLogic : SlidingPanel
{
    private const float OpenSeconds = 10;

    private static readonly string[] itemIds = ["MissionItem04", "MissionItem07", "MissionItem12", "MissionItem08", "MissionItem01"];
    private static readonly Color open = Color.Parse("#bea07ae1");
    private static readonly Color unlit = Color.Parse("#6b7580");

    public Text titleTask;
    public Text[] itemText = [];
    public Image[] itemIcons = [];

    public override void PullPanel()
    {
        base.PullPanel();
        ButtonEvents.Play(SoundManger.FX.GUI_open);
    }

    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.MISSION_HISTORY_VO_CHANGE), UpdateView);
        UpdateView();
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
        var count = itemIds.Count(run.IsHaveTalkHistory);
        titleTask.text = string.Format(QuillBoxFacade.I18N.GetText("MainUI_MainTask"), $"{count}/{itemIds.Length}");
        titleTask.color = count == itemIds.Length ? Done : open;
    }
}
