namespace KeepTheLamp.Engine;

/// <summary>
/// Runs another tree file as a branch of this one, with the same variables and events. Without a file it succeeds.
/// </summary>
public sealed class ExternalBehaviorTree : TreeTask
{
    public Shared<ExternalTree> externalTree;

    private readonly Dictionary<ExternalTree, TreeTask[]> branches = [];

    protected override void OnStart() => Children = externalTree.Value is { } chosen ? BranchOf(chosen) : [];

    protected override TreeStatus OnUpdate() => Children is [var root] ? root.Tick() : TreeStatus.Success;

    internal override void Complete()
    {
        foreach (var branch in branches.Values) branch[0].Complete();
    }

    private TreeTask[] BranchOf(ExternalTree chosen)
    {
        if (branches.TryGetValue(chosen, out var branch)) return branch;
        var root = chosen.MakeTasks(Tree);
        root.Parent = this;
        root.Wake();
        return branches[chosen] = [root];
    }
}
