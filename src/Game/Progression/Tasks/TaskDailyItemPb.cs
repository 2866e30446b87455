using Pb;

namespace KeepTheLamp;

/// <summary>The state of a daily or branch task, as the server has sent it.</summary>
public sealed record TaskDailyItemPb(int id, TaskState ntype, int step, long timeMark)
{
    public TaskDailyItemPb(RpgDailyTaskInfo told) : this(told.Id, (TaskState)told.Ntype, told.Step, told.TimeMark) { }

    /// <summary>The order in the list: finished tasks first, then those under way, then those already paid.</summary>
    public int sortVa => ntype switch { TaskState.Done => 1, TaskState.UnderWay => 2, TaskState.Paid => 3, _ => 5 };
}
