namespace KeepTheLamp;

/// <summary>The gas fitter's attack is to die: the <see cref="BoomerZombieBeatenProxy"/> does the rest.</summary>
public sealed class BoomerZombieAttackProxy : BasicZombieAttackProxy
{
    public override void NormalAttack(IAttackableObject? target) => mObjectHolder.DropDead();
}
