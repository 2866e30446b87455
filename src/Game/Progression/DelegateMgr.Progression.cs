namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? taskRefresh;

    public delegate void OnTaskComplete(TaskType type, int num);
    public OnTaskComplete? onTaskComplete;

    public delegate void OnTalkUIShow(bool isEnabled);
    public OnTalkUIShow? onTalkUIShow;

    public delegate void TaskRedTip(int type, bool isOn);
    public TaskRedTip? taskRedTip;

    public delegate void UpdateRankList(int type);
    public UpdateRankList? updateRankList;
}
