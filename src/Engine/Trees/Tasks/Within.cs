namespace KeepTheLamp.Engine.Trees;

/// <summary>Gives its branch a limited time. When it is up, the branch is aborted and this task fails.</summary>
internal sealed class Within : TreeTask
{
    public float seconds;

    private Deadline deadline;

    protected override void OnStart() => deadline = Deadline.In(seconds);

    protected override TreeStatus OnUpdate()
    {
        var status = Children[0].Tick();
        if (status != TreeStatus.Running || !deadline.HasCome || FirmBelow > 0) return status;
        Children[0].Abort();
        return TreeStatus.Failure;
    }
}
