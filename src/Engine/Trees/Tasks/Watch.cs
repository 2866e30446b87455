namespace KeepTheLamp.Engine.Trees;

/// <summary>
/// Base of <see cref="Until"/> and <see cref="While"/>: runs its branch, and asks a condition before each tick. The condition is the first
/// child, all others are the branch.
/// </summary>
/// <param name="abortOn">The answer of the condition that aborts the branch.</param>
internal abstract class Watch(TreeStatus abortOn) : TreeTask
{
    private TreeTask Condition => Children[0];

    private TreeTask Branch => Children[1];

    protected override TreeStatus OnUpdate()
    {
        // While the branch can't be aborted, the condition isn't asked: some conditions forget what they have noticed when they are asked.
        if (FirmBelow > 0 || Condition.Tick() != abortOn) return Branch.Tick();
        Branch.Abort();
        return abortOn;
    }

    protected override void OnEnd() => Condition.Abort();
}

/// <summary>Runs its branch until the condition succeeds. Then it succeeds too.</summary>
internal sealed class Until() : Watch(abortOn: TreeStatus.Success);

/// <summary>Runs its branch while the condition succeeds, and fails as soon as it doesn't.</summary>
internal sealed class While() : Watch(abortOn: TreeStatus.Failure);
