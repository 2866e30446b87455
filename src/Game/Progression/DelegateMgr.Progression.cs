namespace KeepTheLamp;

// Signals for tasks, talks and rankings.
public sealed partial class DelegateMgr
{
    /// <summary>Story mode: the lists of tasks have come from the server.</summary>
    public readonly Signal taskRefresh = new();

    /// <summary>Story mode: the hero has killed so many zombies or bosses, which may count for a task.</summary>
    public readonly Signal<TaskType, int> onTaskComplete = new();

    /// <summary>Story mode: a talk begins (true) or ends.</summary>
    public readonly Signal<bool> onTalkUIShow = new();

    /// <summary>A red dot of the tasks has to be shown or hidden. <see cref="TaskRedTipMgr"/> has their numbers.</summary>
    public readonly Signal<int, bool> taskRedTip = new();

    /// <summary>A page of the rank lists has come from the server.</summary>
    public readonly Signal<int> updateRankList = new();
}
