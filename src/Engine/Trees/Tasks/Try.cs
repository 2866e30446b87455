namespace KeepTheLamp.Engine.Trees;

/// <summary>Runs its branch and succeeds, even when the branch fails.</summary>
internal sealed class Try : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status) => TreeStatus.Success;
}
