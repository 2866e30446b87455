namespace KeepTheLamp;

/// <summary>Throws something at the place of the target instead of biting. A target that moves on can avoid it.</summary>
public sealed class ThrowZombieAttackProxy : BasicZombieAttackProxy
{
    /// <summary>The template of the thrown thing, with a <see cref="ZombieThrowItem"/>.</summary>
    public ObjectTemplate ThrowItemPrefab;

    public Transform throwStartPH;

    public override void NormalAttack(IAttackableObject? target)
    {
        var thing = GeneralUtils.QBCloneFromPool(ThrowItemPrefab, throwStartPH.Position)!;
        thing.GetComponent<ZombieThrowItem>()!.attackValue = holder.GetAttackValue();
        Throw(thing, target);
    }
}
