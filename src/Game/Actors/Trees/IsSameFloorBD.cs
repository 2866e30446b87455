namespace KeepTheLamp;

/// <summary>Succeeds if the target of the actor's command is on the same floor.</summary>
public sealed class IsSameFloorBD : ActorTask<ActorBTObjectHolderBasic>
{
    protected override TreeStatus OnUpdate() =>
        SuccessIf(holder.actorCommand is { } command && BDUtils.IsOverFloorAt(command.TargetPosV3, Transform.Position.Y));
}
