namespace KeepTheLamp;

/// <summary>The row of a branch task, which lasts through the whole story.</summary>
public sealed class TaskBranchItem : Component
{
    public TaskCard card;

    public void Show(TaskDailyItemPb task, bool isFirst)
    {
        var row = IndexConfig.Instance.GetBranchInfoById(task.id)!;
        card.Show(task, TaskClass.Branch, row.Dec, row.taskVal, row.AwardsInThisStore.Select(Good), hasKey: isFirst);
    }

    private static BagCombineItem Good(BranchItemInfo item) =>
        new(item.id, item.type switch { 1 => BagItemType.Weapon, 2 => BagItemType.Equip, _ => BagItemType.Item }, item.count);
}
