namespace KeepTheLamp;

/// <summary>The tasks for the whole way.</summary>
public sealed class TaskBranchList : TaskList
{
    public override int CellCount() => TaskMgr.Instance.GetBranchData().Count;

    protected override void UpdateItem(SceneObject row, int index) =>
        row.GetComponent<TaskBranchItem>()!.Show(TaskMgr.Instance.GetBranchData()[index], isFirst: index == 0);
}
