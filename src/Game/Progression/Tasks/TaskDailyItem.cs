namespace KeepTheLamp;

/// <summary>The row of a daily task.</summary>
public sealed class TaskDailyItem : Component
{
    public TaskCard card;
    public Text step;

    private TaskType type;

    public void OnClickGo() => TaskMgr.Instance.OnTaskGo(type);

    public void Show(TaskDailyItemPb task, bool isFirst)
    {
        var row = IndexConfig.Instance.GetTaskInfoById(task.id)!;
        var pay = row.award.Take(1).Select(item => new BagCombineItem(item.id, BagItemType.Item, item.count));
        card.Show(task, TaskClass.Daily, row.Dec, row.taskVal, pay, hasKey: isFirst);
        type = (TaskType)row.taskType;
        step.text = type == TaskType.LOOK_IN ? "" : Invariant($"({task.step}/{row.taskVal})");
    }
}
