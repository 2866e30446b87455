using Pb;

namespace KeepTheLamp;

/// <summary>The tasks of the story mode, as the server has sent them. The game itself counts only the kills.</summary>
public sealed class TaskMgr : Singleton<TaskMgr>
{
    private static readonly TaskType[] ClientActiveMission = [TaskType.KILL, TaskType.KILL_BOSS];

    private readonly List<TaskMainItemPb> mainTaskList = [];
    private readonly List<TaskDailyItemPb> dailyTaskList = [];
    private readonly List<TaskDailyItemPb> branchTaskList = [];

    /// <summary>The kills since the server's last answer, for tasks that aren't done yet.</summary>
    private readonly Dictionary<TaskType, int> killed = [];

    private bool isReady;
    private bool isFirstLogin;

    /// <summary>Whether the player has won only the first place, and may not know the tasks yet.</summary>
    public static bool IsNewPlayer => GlobalConfig.IsStoryMode && CombatMgr.Instance.HightMapIndex == 1;

    private static IndexConfig Table => IndexConfig.Instance;

    private static DelegateMgr Events => DelegateMgr.Instance;

    public IReadOnlyList<TaskDailyItemPb> GetDailyTaskData() => dailyTaskList;

    public IReadOnlyList<TaskMainItemPb> GetMainTaskData() => mainTaskList;

    public IReadOnlyList<TaskDailyItemPb> GetBranchData() => branchTaskList;

    public int GetKillZombie() => killed.GetValueOrDefault(TaskType.KILL);

    public int GetKillBoss() => killed.GetValueOrDefault(TaskType.KILL_BOSS);

    public void Initialize()
    {
        if (isReady || !GlobalConfig.IsStoryMode) return;

        Events.onTaskComplete.Add(OnMissionComplete);
        TaskRedTipMgr.Instance.Initialize();
        (isReady, isFirstLogin) = (true, true);
    }

    /// <summary>Replaces all three lists.</summary>
    public void UpdateTask(RpgTaskListResponse data)
    {
        if (!GlobalConfig.IsStoryMode) return;

        mainTaskList.Clear();
        mainTaskList.AddRange(data.MainTask.Where(told => Table.GetIndexInfoById(told.Id) != null)
            .Select(told => new TaskMainItemPb(told.Id, told.TimeMark)).OrderByDescending(entry => (entry.timeMark, entry.id)));
        Refill(dailyTaskList, data.DailyTask.Where(HasDailyRow));
        Refill(branchTaskList, data.BranchTask.Where(told => Table.GetBranchInfoById(told.Id) != null));
        RecordMission();
        Events.taskRefresh.Send();
        ShowRedTips();
    }

    /// <summary>Takes over the tasks that have changed. They move to the end of the daily list.</summary>
    public void UpdateTask(RpgUpdateTaskResponse data)
    {
        foreach (var told in data.DailyTask.Where(HasDailyRow))
        {
            dailyTaskList.RemoveAll(task => task.id == told.Id);
            dailyTaskList.Add(new TaskDailyItemPb(told));
        }
        RecordMission();
    }

    /// <summary>Reports progress that the game has counted itself.</summary>
    public void FinishMissionReq(TaskType type, int value) => ServerDataMgr.Instance.OnRpgUpdateTaskRequest(type, value);

    /// <summary>Opens the screen where such a task is done. For fights and sweeps that is the map behind the task screen.</summary>
    public void OnTaskGo(TaskType type)
    {
        UIMgr.Instance.CloseUI(nameof(TaskUI));
        if (type is TaskType.ENHANCED_WEAPONS or TaskType.GET_STARS) GoEquipControlUI();
    }

    private static void GoEquipControlUI()
    {
        EquipControlUI.OpenOrTell();
        foreach (var garment in BagMgr.Instance.Listed(BagItemType.Equip).Take(1))
            UIMgr.Instance.GetOpen<EquipControlUI>()!.SetItemData(garment.id, garment.itemType, toBreakDown: false, needReselect: false);
    }

    private static bool HasDailyRow(RpgDailyTaskInfo told) => Table.GetTaskInfoById(told.Id) != null;

    private static void Refill(List<TaskDailyItemPb> list, IEnumerable<RpgDailyTaskInfo> tasks)
    {
        list.Clear();
        list.AddRange(tasks.Select(told => new TaskDailyItemPb(told)).OrderBy(task => (task.sortVa, task.id)));
    }

    private void ShowRedTips()
    {
        var daily = dailyTaskList.Exists(task => task.ntype == TaskState.Done);
        var branch = branchTaskList.Exists(task => task.ntype == TaskState.Done);
        Events.taskRedTip.Send(TaskRedTipMgr.Daily, daily);
        Events.taskRedTip.Send(TaskRedTipMgr.Branch, branch);
        Events.taskRedTip.Send(TaskRedTipMgr.Home, daily || branch);

        if (isFirstLogin && IsNewPlayer)
            Events.taskRedTip.Send(TaskRedTipMgr.Home, dailyTaskList.Concat(branchTaskList).Any(task => task.ntype != TaskState.Paid));
        isFirstLogin = false;
    }

    private void RecordMission()
    {
        killed.Clear();
        foreach (var task in dailyTaskList.Where(task => task.ntype == TaskState.UnderWay))
        {
            var type = (TaskType)Table.GetTaskInfoById(task.id)!.taskType;
            if (ClientActiveMission.Contains(type)) killed[type] = 0;
        }
    }

    private void OnMissionComplete(TaskType type, int num)
    {
        if (GlobalConfig.IsStoryMode && killed.ContainsKey(type)) killed[type] += num;
    }
}
