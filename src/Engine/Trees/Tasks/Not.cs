namespace KeepTheLamp.Engine.Trees;

/// <summary>Succeeds when its branch fails, and the other way round.</summary>
internal sealed class Not : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status) => SuccessIf(status == TreeStatus.Failure);
}
