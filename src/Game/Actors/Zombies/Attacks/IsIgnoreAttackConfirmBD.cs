namespace KeepTheLamp;

/// <summary>The zombie's attack goes on even when its target has walked off.</summary>
public sealed class IsIgnoreAttackConfirmBD : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate() => SuccessIf(holder.isIgnoreAttackConfirm);
}
