namespace KeepTheLamp;

/// <summary>Succeeds if a wall or a closed door is in the hero's way. Then it also ends his attack.</summary>
public sealed class IsHitDoorOrWallBD : HeroTask
{
    public RAYCAST_TYPE raycastType;

    public enum RAYCAST_TYPE
    {
        /// <summary>Looks just in front of the hero.</summary>
        BODY_RAY,

        /// <summary>Looks on the whole way to the enemy.</summary>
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
