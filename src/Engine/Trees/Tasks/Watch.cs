namespace KeepTheLamp.Engine.Trees;

/// <summary>Asks its first child, the condition, before each tick of the rest, and aborts them when it gives a certain answer.</summary>
internal abstract class Watch(TreeStatus abortOn) : TreeTask
{
    private TreeTask Condition => Children[0];

    private TreeTask Branch => Children[1];

    protected override TreeStatus OnUpdate()
    {
        // Not even asked while it could not abort: asking may use up what the condition has noticed.
        if (FirmBelow > 0 || Condition.Tick() != abortOn) return Branch.Tick();
        Branch.Abort();
        return abortOn;
    }

    protected override void OnEnd() => Condition.Abort();
}

/// <summary>Succeeds as soon as its condition does.</summary>
internal sealed class Until() : Watch(abortOn: TreeStatus.Success);

/// <summary>Fails as soon as its condition does.</summary>
internal sealed class While() : Watch(abortOn: TreeStatus.Failure);
