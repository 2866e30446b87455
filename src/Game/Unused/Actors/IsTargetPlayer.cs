namespace KeepTheLamp;

/// <summary>The zombie's target of this kind is the hero, and no door or bystander.</summary>
public sealed class IsTargetPlayer : ActorTask<ZombieObjectHolder>
{
    public BDConfig.ZOMBIE_TARGET_TYPE targetType;

    protected override TreeStatus OnUpdate()
    {
        var target = holder.TargetOf(targetType);
        return SuccessIf(target != null && target.Transform == Tools.Instance.GetPlayer());
    }
}
