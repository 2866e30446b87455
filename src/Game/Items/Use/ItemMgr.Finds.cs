namespace KeepTheLamp;

// What the hero has found and used up in the present fight, by item id.
public sealed partial class ItemMgr
{
    private readonly Dictionary<int, CombatItemInfo> combatTempItems = [];
    private readonly Dictionary<int, CombatItemInfo> taskItems = [];
    private readonly Dictionary<int, int> usedItems = [];

    /// <summary>The finds that the hero takes home.</summary>
    public IReadOnlyDictionary<int, CombatItemInfo> GetCombatItemList() => combatTempItems;

    /// <summary>The finds for the goal of the fight.</summary>
    public IReadOnlyDictionary<int, CombatItemInfo> GetTaskItems() => taskItems;

    public IReadOnlyDictionary<int, int> GetUsedItems() => usedItems;

    public void AddCombatTempItem(CombatItemInfo found) => Add(combatTempItems, found);

    public void AddTaskItem(CombatItemInfo found)
    {
        Add(taskItems, found);
        DelegateMgr.Instance.finishSubTask.Send();
    }

    public void AddUsedItem(int id, int count) => usedItems[id] = usedItems.GetValueOrDefault(id) + count;

    /// <summary>Forgets all finds, between two scenes.</summary>
    public void Clear()
    {
        combatTempItems.Clear();
        taskItems.Clear();
        usedItems.Clear();
    }

    private static void Add(Dictionary<int, CombatItemInfo> finds, CombatItemInfo found)
    {
        finds.TryAdd(found.id, new CombatItemInfo { id = found.id, pos = found.pos, isTask = found.isTask });
        finds[found.id].count += found.count;
        DelegateMgr.Instance.PlayItemEffectListener.Send(found);
    }
}
