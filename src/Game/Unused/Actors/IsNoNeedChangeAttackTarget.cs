namespace KeepTheLamp;

/// <summary>What the actor strikes is still the first thing in its way.</summary>
public sealed class IsNoNeedChangeAttackTarget : AttackTargetTask
{
    protected override TreeStatus OnUpdate() =>
        SuccessIf(aimTarget.Value != null && attackTarget.Value != null && FirstOnTheWayTo(aimTarget.Value) == attackTarget.Value);
}
