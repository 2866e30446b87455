namespace KeepTheLamp;

/// <summary>The lamp beside the daily tasks. It gets brighter with each task whose reward was taken today.</summary>
public sealed class TaskLamp : Component
{
    private const float SecondsToFlare = 0.6f;

    public CanvasGroup flame;
    public Sparkle sparkle;
    public Text count;

    private int paid;
    private bool isStale;

    private static IReadOnlyList<TaskDailyItemPb> Today => TaskMgr.Instance.GetDailyTaskData();

    private float Brightness => MathF.Sqrt((float)paid / Math.Max(1, Today.Count));

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.taskRefresh, MarkStale);
        Recount();
        flame.KillTweens();
        flame.alpha = Brightness;
    }

    protected override void OnFrame()
    {
        // Not while the reward is shown, which covers the lamp.
        if (!isStale || UIMgr.Instance.CheckUIIsOpen(nameof(GainItemsUI))) return;

        isStale = false;
        Flare();
    }

    private void MarkStale() => isStale = true;

    private void Recount()
    {
        paid = Today.Count(task => task.ntype == TaskState.Paid);
        count.text = string.Format(QuillBoxFacade.I18N.GetText("TaskUI_PaidToday"), paid, Today.Count);
    }

    private void Flare()
    {
        var before = paid;
        Recount();
        flame.KillTweens();
        flame.TweenAlpha(Brightness, SecondsToFlare);
        if (paid > before) sparkle.Play();
    }
}
