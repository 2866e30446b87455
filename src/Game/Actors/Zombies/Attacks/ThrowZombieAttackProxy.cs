namespace KeepTheLamp;

/// <summary>Throws something instead of biting, at where its target stands. Whoever moves on may get away.</summary>
public sealed class ThrowZombieAttackProxy : BasicZombieAttackProxy
{
    /// <summary>It has a <see cref="ZombieThrowItem"/>.</summary>
    public ObjectTemplate ThrowItemPrefab;

    public Transform throwStartPH;

    public override void NormalAttack(IAttackableObject? target)
    {
        var thing = GeneralUtils.QBCloneFromPool(ThrowItemPrefab, throwStartPH.Position)!;
        thing.GetComponent<ZombieThrowItem>()!.attackValue = mObjectHolder.GetAttackValue();
        Throw(thing, target);
    }
}
