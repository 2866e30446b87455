namespace KeepTheLamp;

/// <summary>Succeeds when the zombie's target of a certain kind is the hero, not a door or another person.</summary>
public sealed class IsTargetPlayer : ActorTask<ZombieObjectHolder>
{
    public BDConfig.ZOMBIE_TARGET_TYPE targetType;

    protected override TreeStatus OnUpdate()
    {
        var target = holder.TargetOf(targetType);
        return SuccessIf(target != null && target.Transform == Tools.Instance.GetPlayer());
    }
}
