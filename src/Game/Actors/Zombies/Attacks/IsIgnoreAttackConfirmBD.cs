namespace KeepTheLamp;

/// <summary>Succeeds if the zombie finishes its attack even when the target has walked away.</summary>
public sealed class IsIgnoreAttackConfirmBD : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate() => SuccessIf(holder.isIgnoreAttackConfirm);
}
