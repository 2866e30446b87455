namespace KeepTheLamp;

/// <summary>The tab with the daily tasks.</summary>
public sealed class TaskDailyList : TaskList
{
    public override int CellCount() => TaskMgr.Instance.GetDailyTaskData().Count;

    protected override void UpdateItem(SceneObject row, int index) =>
        row.GetComponent<TaskDailyItem>()!.Show(TaskMgr.Instance.GetDailyTaskData()[index], isFirst: index == 0);
}
