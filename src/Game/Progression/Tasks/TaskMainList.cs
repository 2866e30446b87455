namespace KeepTheLamp;

/// <summary>The tab with the log on the wall, which tells the story so far. The newest entry comes first.</summary>
public sealed class TaskMainList : TaskList
{
    public override int CellCount() => TaskMgr.Instance.GetMainTaskData().Count;

    protected override void UpdateItem(SceneObject row, int index) =>
        row.GetComponent<TaskMainItem>()!.Show(TaskMgr.Instance.GetMainTaskData()[index]);
}
