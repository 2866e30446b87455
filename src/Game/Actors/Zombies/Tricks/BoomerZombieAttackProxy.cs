namespace KeepTheLamp;

/// <summary>
/// The attack of the gas fitter, a zombie that explodes: he kills himself, and <see cref="BoomerZombieBeatenProxy"/> makes the explosion.
/// </summary>
public sealed class BoomerZombieAttackProxy : BasicZombieAttackProxy
{
    public override void NormalAttack(IAttackableObject? target) => holder.DropDead();
}
