namespace KeepTheLamp;

/// <summary>The tab with the branch tasks, which last through the whole story.</summary>
public sealed class TaskBranchList : TaskList
{
    public override int CellCount() => TaskMgr.Instance.GetBranchData().Count;

    protected override void UpdateItem(SceneObject row, int index) =>
        row.GetComponent<TaskBranchItem>()!.Show(TaskMgr.Instance.GetBranchData()[index], isFirst: index == 0);
}
