namespace KeepTheLamp;

/// <summary>Succeeds when the thing that the actor strikes is still the first one in its way.</summary>
public sealed class IsNoNeedChangeAttackTarget : AttackTargetTask
{
    protected override TreeStatus OnUpdate() =>
        SuccessIf(aimTarget.Value != null && attackTarget.Value != null && FirstOnTheWayTo(aimTarget.Value) == attackTarget.Value);
}
