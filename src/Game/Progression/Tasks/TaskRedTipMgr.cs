namespace KeepTheLamp;

/// <summary>Remembers which red dots of the tasks are shown, for screens that are opened later.</summary>
public sealed class TaskRedTipMgr : Singleton<TaskRedTipMgr>
{
    /// <summary>The dot on the task button at home.</summary>
    public const int Home = 1;
    public const int Daily = 2;
    public const int Branch = 3;

    private readonly Dictionary<int, bool> taskTipState = [];

    public void Initialize() => DelegateMgr.Instance.taskRedTip.Add(ChangeState);

    public bool GetTaskTipState(int type) => taskTipState.GetValueOrDefault(type);

    private void ChangeState(int type, bool isOn) => taskTipState[type] = isOn;
}
