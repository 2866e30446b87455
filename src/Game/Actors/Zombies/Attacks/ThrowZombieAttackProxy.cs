namespace KeepTheLamp;

/// <summary>Throws something instead of biting, at where its target stands. Whoever moves on may get away.</summary>
public sealed class ThrowZombieAttackProxy : BasicZombieAttackProxy
{
    private const float ChestHeight = 1;

    /// <summary>It has a <see cref="ZombieThrowItem"/>.</summary>
    public ObjectTemplate ThrowItemPrefab;

    public Transform throwStartPH;

    public override void NormalAttack(IAttackableObject? target)
    {
        var thing = GeneralUtils.QBCloneFromPool(ThrowItemPrefab, throwStartPH.Position)!;
        thing.GetComponent<ZombieThrowItem>()!.attackValue = mObjectHolder.GetAttackValue();
        Throw(thing, target == null ? float.MaxValue : SpeedToReach(target.target.Transform.Position) * thing.GetComponent<Body>()!.mass);
    }

    /// <summary>At full strength it would fly over the head of anybody who is halfway across the room.</summary>
    private float SpeedToReach(Vector2 feet)
    {
        var way = feet + new Vector2(0, ChestHeight) - throwStartPH.Position;
        var across = way.X * mObjectHolder.Facing.X;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(ThrowAngle));

        // How far it has to sink below the straight line on which it starts.
        var drop = across * sin / cos - way.Y;
        if (across <= 0 || drop <= 0) return float.MaxValue;
        var seconds = MathF.Sqrt(2 * drop / Physics.Gravity);
        return across / cos / seconds;
    }
}
