/*
 * Reports the progress of story tasks and pays their rewards. Daily progress is counted in
 * doneToday, which other topics raise through Count, while progress over the whole story is worked
 * out afresh from the hero, the bag and the outfit. Show and Pay both judge a task with Info, so
 * the list and the payment agree on what is done. The daily state is only valid after StartNewDay,
 * which Count, Show and Pay therefore call first.
 */
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The tasks of the story mode: daily ones, which start over every morning, and those of the whole story.</summary>
internal sealed class Tasks : Topic
{
    private const int PlacesForAnEntry = 5;

    public int day;
    public Dictionary<TaskType, int> doneToday = [];
    public HashSet<int> paidToday = [];
    public HashSet<int> paid = [];

    /// <summary>When each entry of the log on the wall was written, in seconds since 1970, local time.</summary>
    public List<long> written = [];

    internal void Count(TaskType type, int amount = 1)
    {
        // Without this, the first step of a new day would be added to yesterday's count and then
        // wiped by the next call that notices the new day.
        StartNewDay();
        doneToday[type] = doneToday.GetValueOrDefault(type).Plus(amount);
    }

    [Answers(GameConst.RpgTaskListRequest)]
    private RpgTaskListResponse Show(RpgTaskListRequest _)
    {
        StartNewDay();
        WriteOnTheWall();
        return new RpgTaskListResponse
        {
            MainTask = { written.Select((time, index) => new RpgTaskInfo { Id = index + 1, TimeMark = time }) },
            DailyTask = { IndexConfig.Instance.Task.Select(row => Info(row.ID, StepToday(row.taskType), row.taskVal, paidToday)) },
            BranchTask = { IndexConfig.Instance.Task2.Select(row => Info(row.ID, Step(row.taskType), row.taskVal, paid)) },
        };
    }

    [Answers(GameConst.RpgGetTaskGiftRequest)]
    private RpgGetTaskGiftResponse Pay(RpgGetTaskGiftRequest request)
    {
        StartNewDay();
        var loot = new Loot(The<StoryBag>());
        if (request.TaskClass == (int)TaskClass.Daily)
        {
            var row = IndexConfig.Instance.GetTaskInfoById(request.Id) ?? throw new Refusal(ServerError.NothingToCollect);
            CheckDone(Info(row.ID, StepToday(row.taskType), row.taskVal, paidToday));
            // An unfinished or paid task has been refused by now. From here on Info returns Paid,
            // so a repeated request fails until the day changes.
            paidToday.Add(row.ID);
            foreach (var one in row.award) loot.Add(one.id, one.count);
        }
        else
        {
            var row = IndexConfig.Instance.GetBranchInfoById(request.Id) ?? throw new Refusal(ServerError.NothingToCollect);
            CheckDone(Info(row.ID, Step(row.taskType), row.taskVal, paid));
            // StartNewDay leaves this set alone, so a task of the whole story pays once.
            paid.Add(row.ID);
            foreach (var one in row.AwardsInThisStore) loot.Add(one.type, one.id, one.count);
        }
        return new RpgGetTaskGiftResponse
        {
            Id = request.Id,
            ItemList = { loot.Items, loot.PartsOfDoubles },
            WeaponList = { loot.Weapons },
            EquipList = { loot.Clothes },
        };
    }

    private int StepToday(int type) => (TaskType)type == TaskType.LOOK_IN ? 1 : doneToday.GetValueOrDefault((TaskType)type);

    /// <summary>
    /// Stars are summed over the pieces now in the bag, so taking one apart lowers the step. A type
    /// without a case stays at 0.
    /// </summary>
    private int Step(int type)
    {
        var bag = The<StoryBag>();
        return (TaskType)type switch
        {
            TaskType.WIN => The<StoryHero>().cleared,
            TaskType.GET_STARS => bag.weapons.Values.Concat(bag.clothes.Values).Sum(piece => piece.stars),
            TaskType.WEAR => The<Outfit>().clothes.Count,
            _ => 0,
        };
    }

    private void WriteOnTheWall()
    {
        // Whole division: 12 cleared places make 2 entries due. Entries that are missing get the
        // present time, older ones keep theirs.
        var due = Math.Min(The<StoryHero>().cleared / PlacesForAnEntry, IndexConfig.Instance.Index.Length);
        while (written.Count < due) written.Add((long)(Clock.LocalNow - DateTime.UnixEpoch).TotalSeconds);
    }

    private void StartNewDay()
    {
        if (day == Today) return;

        day = Today;
        doneToday.Clear();
        paidToday.Clear();
    }

    private static RpgDailyTaskInfo Info(int id, int step, int goal, HashSet<int> isPaid)
    {
        // Paid is tested first, because a paid task can still meet its goal. The step is capped
        // for display: 7 of 5 is sent as 5.
        var state = isPaid.Contains(id) ? TaskState.Paid : step >= goal ? TaskState.Done : TaskState.UnderWay;
        return new RpgDailyTaskInfo { Id = id, Ntype = (int)state, Step = Math.Min(step, goal) };
    }

    private static void CheckDone(RpgDailyTaskInfo task)
    {
        if (task.Ntype != (int)TaskState.Done) throw new Refusal(ServerError.NothingToCollect);
    }
}
