namespace KeepTheLamp;

/// <summary>Turns the zombie to one of its targets.</summary>
public sealed class TurnFaceToTargetZombieBD : ActorTask<ZombieObjectHolder>
{
    public BDConfig.ZOMBIE_TARGET_TYPE targetType;

    protected override TreeStatus OnUpdate()
    {
        var target = holder.TargetOf(targetType);
        if (target != null) holder.TurnTo(target.Transform.Position.X);
        return SuccessIf(target != null);
    }
}
