namespace KeepTheLamp;

/// <summary>The screen with presents and passes, with a page for each kind. In the survival game its name is "OldActivityListUI".</summary>
public sealed class ActivityListUI : BaseUI
{
    public const int FirstRechargePage = 0, DailyPage = 1, CardPage = 2;

    public bool isForSurvival;
    public Toggle[] Btns = [];
    public ActivityPage[] itemRoots = [];

    /// <summary>The red dots of the pages, in the order of <see cref="ActivityType"/>.</summary>
    public SceneObject[] RedTips = [];

    private int switchId;

    public Activities Activities => isForSurvival ? OldActivityMgr.Instance : ActivityMgr.Instance;

    public ICards Cards => isForSurvival ? AdventureVIPMgr.Instance : MYCardMgr.Instance;

    public static ActivityListUI OpenForSurvival() => UIMgr.Instance.OpenUI("OldActivityListUI")!.GetComponent<ActivityListUI>()!;

    public void SwitchPage(int index)
    {
        if (index < 0 || index >= itemRoots.Length) return;

        switchId = index;
        foreach (var (page, root) in itemRoots.Index())
        {
            root.SceneObject.SetActive(page == index);
            Btns[page].SetSilently(page == index);
        }
        Redraw();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (page, tab) in Btns.Index()) tab.Changed = isOn =>
        {
            if (!isOn) return;
            ButtonEvents.Play(SoundManger.FX.GUI_Click);
            SwitchPage(page);
        };
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(Activities.Changed, Redraw);
        Listen(Cards.Changed, Redraw);

        // Asked each time, since another day may have begun.
        Activities.AskForState();
        Cards.AskForTimes();

        var hasFirst = Activities.FirstRecharge == ActivityState.Taken;
        Btns[FirstRechargePage].SceneObject.SetActive(!hasFirst);
        SwitchPage(hasFirst ? DailyPage : FirstRechargePage);
    }

    private void Redraw()
    {
        itemRoots[switchId].Draw(this);
        foreach (var (index, type) in Enum.GetValues<ActivityType>().Index()) RedTips[index].SetActive(Activities.HasReady(type));
    }
}
