namespace KeepTheLamp.Engine;

/// <summary>
/// Base of tasks that have one branch, and change its answer or run it again. By default the branch runs once and its answer counts.
/// </summary>
public abstract class Decorator : TreeTask
{
    /// <summary>
    /// How often the branch may run in one tick, so that one that never waits can't hang the game. Aborting a command, taking the next and
    /// beginning it takes three.
    /// </summary>
    private const int RoundsPerTick = 4;

    /// <summary>The last answer of the branch in this run; Inactive before its first tick.</summary>
    protected TreeStatus executionStatus;

    /// <summary>Whether the branch is to run. Asked before each run.</summary>
    protected virtual bool CanExecute() => executionStatus == TreeStatus.Inactive;

    /// <summary>Called after each run of the branch.</summary>
    protected virtual void OnChildExecuted(TreeStatus childStatus) { }

    /// <summary>Called once, when the branch is over. Being aborted or having the tree switched off counts as Failure.</summary>
    /// <returns>The answer of this task.</returns>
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
