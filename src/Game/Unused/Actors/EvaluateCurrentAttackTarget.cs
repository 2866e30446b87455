namespace KeepTheLamp;

/// <summary>Chooses what to strike: whom the actor is after if he is in reach, or else the first thing on the way to him.</summary>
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
