namespace KeepTheLamp;

/// <summary>The floor under the command's target is the one that the actor stands on.</summary>
public sealed class IsSameFloorBD : ActorTask<ActorBTObjectHolderBasic>
{
    private const float DeepestLook = 10;
    private const float HighestStep = 1.5f;

    private static readonly int floors = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
    private static readonly List<RayHit> below = [];

    protected override TreeStatus OnUpdate()
    {
        if (holder.actorCommand is not { } command) return TreeStatus.Failure;
        Physics.CastRay(command.TargetPosV3, -Vector2.UnitY, DeepestLook, floors, below);
        return SuccessIf(below.Count > 0 && Math.Abs(Transform.Position.Y - below[0].Point.Y) <= HighestStep);
    }
}
