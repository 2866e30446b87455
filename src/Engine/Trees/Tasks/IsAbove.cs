namespace KeepTheLamp.Engine.Trees;

/// <summary>Succeeds when a whole number is greater than a limit.</summary>
internal sealed class IsAbove : TreeTask
{
    public Shared<int> value;
    public int limit;

    protected override TreeStatus OnUpdate() => SuccessIf(value.Value > limit);
}
