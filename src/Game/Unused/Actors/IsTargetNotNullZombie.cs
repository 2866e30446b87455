namespace KeepTheLamp;

/// <summary>Succeeds when the zombie has a target of a certain kind.</summary>
public sealed class IsTargetNotNullZombie : ActorTask<ZombieObjectHolder>
{
    public BDConfig.ZOMBIE_TARGET_TYPE targetType;

    protected override TreeStatus OnUpdate() => SuccessIf(holder.TargetOf(targetType) != null);
}
