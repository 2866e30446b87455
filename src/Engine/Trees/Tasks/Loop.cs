namespace KeepTheLamp.Engine.Trees;

/// <summary>Runs its branch again and again, and fails when the branch fails.</summary>
internal sealed class Loop : Decorator
{
    protected override bool CanExecute() => executionStatus != TreeStatus.Failure;
}
