namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal taskRefresh = new();

    public readonly Signal<TaskType, int> onTaskComplete = new();

    public readonly Signal<bool> onTalkUIShow = new();

    public readonly Signal<int, bool> taskRedTip = new();

    public readonly Signal<int> updateRankList = new();
}
