namespace KeepTheLamp.Engine;

/// <summary>A task around one branch. As it stands it runs the branch once and passes its answer on.</summary>
public abstract class Decorator : TreeTask
{
    /// <summary>Enough to abort a command, take the next and begin it in one tick; a branch that never waits can't hang the game.</summary>
    private const int RoundsPerTick = 4;

    /// <summary>What the branch answered last in this run; Inactive before its first tick.</summary>
    protected TreeStatus executionStatus;

    /// <summary>Asked before each run of the branch.</summary>
    protected virtual bool CanExecute() => executionStatus == TreeStatus.Inactive;

    /// <summary>After each run of the branch.</summary>
    protected virtual void OnChildExecuted(TreeStatus childStatus) { }

    /// <summary>Once, when the branch is over: also when it is aborted or the tree is switched off, which count as Failure.</summary>
    /// <returns>The answer that goes upwards.</returns>
    protected virtual TreeStatus Decorate(TreeStatus status) => status;

    protected sealed override TreeStatus OnUpdate()
    {
        for (var round = 0; executionStatus == TreeStatus.Running || CanExecute(); round++)
        {
            if (round == RoundsPerTick) return TreeStatus.Running;
            executionStatus = Children[0].Tick();
            if (executionStatus == TreeStatus.Running) return TreeStatus.Running;
            OnChildExecuted(executionStatus);
        }
        return Finish(executionStatus);
    }

    private protected sealed override void OnAbort() => Finish(TreeStatus.Failure);

    private TreeStatus Finish(TreeStatus status)
    {
        executionStatus = TreeStatus.Inactive;
        return Decorate(status);
    }
}
