namespace KeepTheLamp;

/// <summary>Succeeds when a wall or a closed door is in the hero's way. That ends his attack too.</summary>
public sealed class IsHitDoorOrWallBD : HeroTask
{
    private const float RayHeight = 0.5f;

    public RAYCAST_TYPE raycastType;

    private readonly int mSearchLayer = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
    private readonly List<RayHit> mResults = [];

    public enum RAYCAST_TYPE
    {
        /// <summary>Just before him.</summary>
        BODY_RAY,

        /// <summary>Anywhere between him and his enemy.</summary>
        ATTACK_BETWEEN,
    }

    protected override TreeStatus OnUpdate()
    {
        var length = raycastType == RAYCAST_TYPE.BODY_RAY
            ? holder.metaActorProperty.hitPhysicTestRange
            : Math.Abs(Command.TargetPosV3.X - Transform.Position.X);
        Physics.CastRay(Transform.Position + new Vector2(0, RayHeight), holder.Facing, length, mSearchLayer, mResults);
        if (mResults.Count == 0) return TreeStatus.Failure;

        GameVariable.IsAttackFinish = true;
        return TreeStatus.Success;
    }
}
