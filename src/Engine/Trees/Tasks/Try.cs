namespace KeepTheLamp.Engine.Trees;

/// <summary>Succeeds however its branch ends.</summary>
internal sealed class Try : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status) => TreeStatus.Success;
}
