namespace KeepTheLamp;

/// <summary>Chooses what the actor strikes: its enemy if in reach, or else the first thing in the way.</summary>
public sealed class EvaluateCurrentAttackTarget : AttackTargetTask
{
    protected override TreeStatus OnUpdate()
    {
        var aim = aimTarget.Value;
        if (aim == null) return TreeStatus.Failure;

        var chosen = Math.Abs(aim.Transform.Position.X - Transform.Position.X) <= vo.Value!.attackRange ? aim : FirstOnTheWayTo(aim);
        if (chosen == null) Log.Warning("Can't find any target in chase range");
        else attackTarget.Value = chosen;
        return SuccessIf(chosen != null);
    }
}
