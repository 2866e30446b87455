using Pb;

namespace KeepTheLamp;

/// <summary>A daily or a branch task, as the server last told it.</summary>
public sealed record TaskDailyItemPb(int id, TaskState ntype, int step, long timeMark)
{
    public TaskDailyItemPb(RpgDailyTaskInfo told) : this(told.Id, (TaskState)told.Ntype, told.Step, told.TimeMark) { }

    /// <summary>The lower, the further up in its list.</summary>
    public int sortVa => ntype switch { TaskState.Done => 1, TaskState.UnderWay => 2, TaskState.Paid => 3, _ => 5 };
}
