namespace KeepTheLamp;

/// <summary>The wall log, the newest entry first.</summary>
public sealed class TaskMainList : TaskList
{
    public override int CellCount() => TaskMgr.Instance.GetMainTaskData().Count;

    protected override void UpdateItem(SceneObject row, int index) =>
        row.GetComponent<TaskMainItem>()!.Show(TaskMgr.Instance.GetMainTaskData()[index]);
}
