namespace KeepTheLamp;

/// <summary>What the command is about is still there.</summary>
public sealed class IsCommandTargetNotNull : ActorTask<ActorBTObjectHolderBasic>
{
    protected override TreeStatus OnUpdate() => SuccessIf(holder.actorCommand is { IsHaveCommandTarget: true });
}
