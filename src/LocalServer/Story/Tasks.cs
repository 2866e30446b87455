using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What a task of the table "Index" counts.</summary>
internal enum TaskType { Kills = 1, Wins = 2, Strengthened = 3, Stars = 4, Bosses = 5, Sweeps = 6, LookedIn = 10, PiecesWorn = 11 }

/// <summary>Tasks for the day, which start over every morning, and tasks for the whole way.</summary>
internal sealed class Tasks : Topic
{
    private const int Daily = 1;
    private const int UnderWay = 2;
    private const int Done = 3;
    private const int Paid = 4;

    public int day;
    public Dictionary<TaskType, int> today = [];
    public HashSet<int> paidToday = [];
    public HashSet<int> paid = [];

    internal void Count(TaskType type, int amount = 1)
    {
        StartNewDay();
        today[type] = today.GetValueOrDefault(type).Plus(amount);
    }

    [Answers(GameConst.RpgTaskListRequest)]
    private RpgTaskListResponse Show(RpgTaskListRequest _)
    {
        StartNewDay();
        return new RpgTaskListResponse
        {
            DailyTask = { IndexConfig.Instance.Task.Select(row => Info(row.ID, StepToday(row.taskType), row.taskVal, paidToday)) },
            BranchTask = { IndexConfig.Instance.Task2.Select(row => Info(row.ID, Step(row.taskType), row.taskVal, paid)) },
        };
    }

    [Answers(GameConst.RpgGetTaskGiftRequest)]
    private RpgGetTaskGiftResponse Pay(RpgGetTaskGiftRequest request)
    {
        StartNewDay();
        var loot = new Loot(The<StoryBag>());
        if (request.TaskClass == Daily)
        {
            var row = IndexConfig.Instance.GetTaskInfoById(request.Id) ?? throw new Refusal(ServerError.NothingToCollect);
            CheckDone(Info(row.ID, StepToday(row.taskType), row.taskVal, paidToday));
            paidToday.Add(row.ID);
            foreach (var one in row.award) loot.Add(one.id, one.count);
        }
        else
        {
            var row = IndexConfig.Instance.GetBranchInfoById(request.Id) ?? throw new Refusal(ServerError.NothingToCollect);
            CheckDone(Info(row.ID, Step(row.taskType), row.taskVal, paid));
            paid.Add(row.ID);
            foreach (var one in row.award) loot.Add(one.type, one.id, one.count);
        }
        return new RpgGetTaskGiftResponse
        {
            Id = request.Id,
            ItemList = { loot.Items, loot.PartsOfDoubles },
            WeaponList = { loot.Weapons },
            EquipList = { loot.Clothes },
        };
    }

    private int StepToday(int type) => (TaskType)type == TaskType.LookedIn ? 1 : today.GetValueOrDefault((TaskType)type);

    private int Step(int type)
    {
        var bag = The<StoryBag>();
        return (TaskType)type switch
        {
            TaskType.Wins => The<StoryHero>().cleared,
            TaskType.Stars => bag.weapons.Values.Concat(bag.clothes.Values).Sum(piece => piece.stars),
            TaskType.PiecesWorn => The<Outfit>().clothes.Count,
            _ => 0,
        };
    }

    private void StartNewDay()
    {
        if (day == Today) return;

        day = Today;
        today.Clear();
        paidToday.Clear();
    }

    private static RpgDailyTaskInfo Info(int id, int step, int goal, HashSet<int> isPaid)
    {
        var state = isPaid.Contains(id) ? Paid : step >= goal ? Done : UnderWay;
        return new RpgDailyTaskInfo { Id = id, Ntype = state, Step = Math.Min(step, goal) };
    }

    private static void CheckDone(RpgDailyTaskInfo task)
    {
        if (task.Ntype != Done) throw new Refusal(ServerError.NothingToCollect);
    }
}
