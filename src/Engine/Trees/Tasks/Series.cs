namespace KeepTheLamp.Engine.Trees;

/// <summary>Runs its branches one after the other, in the same tick, for as long as they give one answer.</summary>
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

/// <summary>All of its branches, until one fails.</summary>
internal sealed class Seq() : Series(goOnAfter: TreeStatus.Success);

/// <summary>The first of its branches that succeeds.</summary>
internal sealed class Sel() : Series(goOnAfter: TreeStatus.Failure);
