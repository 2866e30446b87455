namespace KeepTheLamp.Engine.Trees;

/// <summary>Protects its branch: no task above can abort it. Only switching the tree off does.</summary>
internal sealed class Firm : Decorator
{
    protected override void OnStart() => TellAbove(+1);

    protected override void OnEnd() => TellAbove(-1);

    private void TellAbove(int change)
    {
        for (var above = Parent; above != null; above = above.Parent) above.FirmBelow += change;
    }
}
