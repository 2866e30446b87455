namespace KeepTheLamp.Engine.Trees;

/// <summary>
/// Base of <see cref="Seq"/> and <see cref="Sel"/>: runs its branches one after the other, in the same tick where it can.
/// </summary>
/// <param name="goOnAfter">The answer after which the next branch runs. Any other one ends the series.</param>
internal abstract class Series(TreeStatus goOnAfter) : TreeTask
{
    private int current;

    protected override void OnStart() => current = 0;

    protected override TreeStatus OnUpdate()
    {
        for (; current < Children.Length; current++)
        {
            var status = Children[current].Tick();
            if (status != goOnAfter) return status;
        }
        return goOnAfter;
    }
}

/// <summary>Runs its branches in order until one fails. It succeeds when all do.</summary>
internal sealed class Seq() : Series(goOnAfter: TreeStatus.Success);

/// <summary>Runs its branches in order until one succeeds. It fails when all do.</summary>
internal sealed class Sel() : Series(goOnAfter: TreeStatus.Failure);
