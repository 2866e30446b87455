namespace KeepTheLamp;

/// <summary>Succeeds if the target of the actor's command still exists.</summary>
public sealed class IsCommandTargetNotNull : ActorTask<ActorBTObjectHolderBasic>
{
    protected override TreeStatus OnUpdate() => SuccessIf(holder.actorCommand is { IsHaveCommandTarget: true });
}
