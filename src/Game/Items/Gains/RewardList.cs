namespace KeepTheLamp;

/// <summary>A row of rewards. Each entry is the action that fills its cell.</summary>
internal sealed class RewardList : List<Action<TaskAwardItem>>
{
    public void AddItems(IEnumerable<MetaCombineInfo>? survival, IEnumerable<BagCombineItem>? story)
    {
        foreach (var item in survival ?? []) Add(cell => cell.SetOldModId(item.metaID, item.num, item.reformLv));
        foreach (var item in story ?? []) Add(cell => cell.SetId(item.id, item.itemType, item.count));
    }

    /// <summary>Adds an amount of money, unless it is 0.</summary>
    public void AddMoney(int amount, Action<TaskAwardItem> show)
    {
        if (amount > 0) Add(show);
    }
}
