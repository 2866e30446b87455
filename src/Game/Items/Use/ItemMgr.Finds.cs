namespace KeepTheLamp;

// What the hero has found and used up in the running fight, by item id.
public sealed partial class ItemMgr
{
    private readonly Dictionary<int, CombatItemInfo> combatTempItems = [];
    private readonly Dictionary<int, CombatItemInfo> taskItems = [];
    private readonly Dictionary<int, int> usedItems = [];

    /// <summary>What he takes home.</summary>
    public IReadOnlyDictionary<int, CombatItemInfo> GetCombatItemList() => combatTempItems;

    /// <summary>What the checkpoint has sent him to find.</summary>
    public IReadOnlyDictionary<int, CombatItemInfo> GetTaskItems() => taskItems;

    public IReadOnlyDictionary<int, int> GetUsedItems() => usedItems;

    public void AddCombatTempItem(CombatItemInfo found) => Add(combatTempItems, found);

    public void AddTaskItem(CombatItemInfo found)
    {
        Add(taskItems, found);
        DelegateMgr.Instance.finishSubTask.Send();
    }

    public void AddUsedItem(int id, int count) => usedItems[id] = usedItems.GetValueOrDefault(id) + count;

    /// <summary>Between two scenes: the next fight begins anew.</summary>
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
