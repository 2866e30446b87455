namespace KeepTheLamp;

/// <summary>Base of the rules for the hero's weapon, or his bare hands. Each mode has its own.</summary>
public abstract class HeldWeapon(PlayerObjectHolder hero)
{
    /// <summary>The id for the table of sounds.</summary>
    public abstract string ID { get; }

    public abstract bool IsGun { get; }

    /// <summary>Whether the weapon can be used: it has ammunition or needs none, and isn't worn out.</summary>
    public abstract bool IsLoaded { get; }

    public abstract float Reach { get; }

    /// <summary>The seconds from one attack to the next.</summary>
    public abstract float Interval { get; }

    /// <summary>The speed of the attack's animation.</summary>
    public abstract float ClipSpeed { get; }

    /// <summary>For an automatic gun, how many shots follow the first one; 0 for all other weapons.</summary>
    public abstract int BurstShots { get; }

    public virtual float Recoil => 0;

    protected PlayerObjectHolder Hero => hero;

    /// <summary>Shows an effect from the pool. Its pictures face to the right, and are mirrored for the left.</summary>
    public static SceneObject? Show(ObjectTemplate? effect, Vector2 place, Vector2 facing)
    {
        var shown = GeneralUtils.QBCloneFromPool(effect, place);
        if (shown != null) shown.Transform.LocalScale = new Vector2(facing.X < 0 ? -1 : 1, 1);
        return shown;
    }

    /// <summary>Throws the shell of a shot out of the gun.</summary>
    public static void DumpShell(ObjectTemplate? template, Vector2 place, Vector2 facing) =>
        GunParts.ThrowShell(Show(template, place, Vector2.UnitX), facing);

    public SceneObject? Show(WeaponPart part, Vector2 place, Vector2 facing) => Show(Template(part), place, facing);

    public abstract ObjectTemplate? Template(WeaponPart part);

    /// <summary>Decides at random whether an attack misses, hits or is critical, and gives its damage.</summary>
    public abstract HitInfoData GetHitInfoData();

    /// <summary>Lets a blow hit its target and, for some weapons, enemies around it.</summary>
    public abstract void Strike(SceneObject target, HitInfoData hit);

    public virtual void StrikeAir() { }

    /// <summary>Takes ammunition or wears the weapon. A blow without a target doesn't wear it.</summary>
    public abstract void DropWeaponDurabilityAndBullet(bool hasTarget);
}
