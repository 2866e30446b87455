namespace KeepTheLamp;

// What the checkpoint has sent the hero to find.
public sealed partial class ItemMgr
{
    private readonly Dictionary<int, CombatItemInfo> taskItems = [];

    public IReadOnlyDictionary<int, CombatItemInfo> GetTaskItems() => taskItems;

    public void AddTaskItem(CombatItemInfo found)
    {
        if (!taskItems.TryAdd(found.id, found)) taskItems[found.id].count += found.count;
        DelegateMgr.Instance.finishSubTask?.Invoke();
    }

    /// <summary>Between two scenes: the next fight begins anew.</summary>
    public void Clear() => taskItems.Clear();
}
