namespace KeepTheLamp;

/// <summary>The task screen of the story mode, with three tabs: daily tasks, the log on the wall, and branch tasks.</summary>
public sealed class TaskUI : BaseUI
{
    public enum MissionType { Daily, Main, Branch }

    public ListControlView tabs;
    public SceneObject dailyRedTip;
    public SceneObject branchRedTip;

    public void SwitchType(MissionType type) => tabs.ChangeTag((int)type);

    protected override void OnCreate()
    {
        base.OnCreate();
        if (TaskMgr.IsNewPlayer) DelegateMgr.Instance.taskRedTip.Send(TaskRedTipMgr.Home, false);
    }

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.Walkie_talkie);
        ServerDataMgr.Instance.OnRpgTaskListRequest();
        Listen(DelegateMgr.Instance.taskRedTip, ChangeState);
        RefreshRedTip();
    }

    private void RefreshRedTip()
    {
        dailyRedTip.SetActive(TaskRedTipMgr.Instance.GetTaskTipState(TaskRedTipMgr.Daily));
        branchRedTip.SetActive(TaskRedTipMgr.Instance.GetTaskTipState(TaskRedTipMgr.Branch));
    }

    private void ChangeState(int type, bool isOn)
    {
        if (type == TaskRedTipMgr.Daily) dailyRedTip.SetActive(isOn);
        if (type == TaskRedTipMgr.Branch) branchRedTip.SetActive(isOn);
    }
}
