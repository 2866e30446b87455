namespace KeepTheLamp;

/// <summary>Succeeds when a wall or a closed door is in the hero's way. That ends his attack too.</summary>
public sealed class IsHitDoorOrWallBD : HeroTask
{
    public RAYCAST_TYPE raycastType;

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
        if (holder.FreeWay(holder.Facing, length) >= length) return TreeStatus.Failure;

        GameVariable.IsAttackFinish = true;
        return TreeStatus.Success;
    }
}
