namespace KeepTheLamp;

/// <summary>The floor under the command's target is the one that the actor stands on.</summary>
public sealed class IsSameFloorBD : ActorTask<ActorBTObjectHolderBasic>
{
    protected override TreeStatus OnUpdate() =>
        SuccessIf(holder.actorCommand is { } command && BDUtils.IsOverFloorAt(command.TargetPosV3, Transform.Position.Y));
}
