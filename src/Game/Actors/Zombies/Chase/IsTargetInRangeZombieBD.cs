namespace KeepTheLamp;

/// <summary>Succeeds if a target of the zombie is within a range: to follow it, to attack it or to touch it.</summary>
public sealed class IsTargetInRangeZombieBD : ActorTask<ZombieObjectHolder>
{
    private const float BodyRange = 1;
    private const float OtherFloor = 1;

    public BDConfig.ZOMBIE_RANGE_TYPE rangeType;
    public BDConfig.ZOMBIE_TARGET_TYPE targetType;

    protected override TreeStatus OnUpdate()
    {
        var target = holder.TargetOf(targetType);
        if (target == null) return TreeStatus.Failure;

        var way = target.Transform.Position - Transform.Position;
        return SuccessIf(rangeType switch
        {
            BDConfig.ZOMBIE_RANGE_TYPE.NEAR_BODY => Math.Abs(way.X) <= BodyRange,
            BDConfig.ZOMBIE_RANGE_TYPE.ATTACK => way.X * holder.Facing.X >= 0 && Math.Abs(way.X) <= holder.metaActorProperty.attackRange,
            _ => KeepsChasing(way),
        });
    }

    private bool KeepsChasing(Vector2 way)
    {
        var chaseRange = holder.metaActorProperty.chaseRange;
        if (chaseRange <= 0 || GlobalConfig.IsDefenceNight) return true;
        if (Math.Abs(way.X) > chaseRange) return false;
        if (!GlobalConfig.IsStoryMode || holder.entityInfo is not ZombiesInfo row) return true;

        var isOnSameFloor = Math.Abs(way.Y) < OtherFloor;
        if (row.boss == 1) return isOnSameFloor;
        // T_boss marks a boss that follows from floor to floor once it has seen the hero.
        return row.T_boss != 1 || (holder.hasFindPlayer |= isOnSameFloor);
    }
}
