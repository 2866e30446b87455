namespace KeepTheLamp;

/// <summary>The tasks of the day.</summary>
public sealed class TaskDailyList : TaskList
{
    public override int CellCount() => TaskMgr.Instance.GetDailyTaskData().Count;

    protected override void UpdateItem(SceneObject row, int index) =>
        row.GetComponent<TaskDailyItem>()!.Show(TaskMgr.Instance.GetDailyTaskData()[index], isFirst: index == 0);
}
