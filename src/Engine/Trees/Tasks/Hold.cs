namespace KeepTheLamp.Engine.Trees;

/// <summary>Runs until it is aborted.</summary>
internal sealed class Hold : TreeTask
{
    protected override TreeStatus OnUpdate() => TreeStatus.Running;
}
