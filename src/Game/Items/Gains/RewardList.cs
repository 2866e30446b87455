namespace KeepTheLamp;

/// <summary>Rewards in the order in which they stand in a row, each as what fills its cell.</summary>
internal sealed class RewardList : List<Action<TaskAwardItem>>
{
    public void AddItems(IEnumerable<MetaCombineInfo>? survival, IEnumerable<BagCombineItem>? story)
    {
        foreach (var item in survival ?? []) Add(cell => cell.SetOldModId(item.metaID, item.num, item.reformLv));
        foreach (var item in story ?? []) Add(cell => cell.SetId(item.id, item.itemType, item.count));
    }

    /// <summary>An amount of 0 gets no cell.</summary>
    public void AddMoney(int amount, Action<TaskAwardItem> show)
    {
        if (amount > 0) Add(show);
    }
}
