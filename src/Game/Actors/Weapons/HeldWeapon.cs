namespace KeepTheLamp;

/// <summary>What the hero's weapon does and costs, bare hands included. Each mode has its own rules.</summary>
public abstract class HeldWeapon(PlayerObjectHolder hero)
{
    /// <summary>As the table of sounds knows it.</summary>
    public abstract string ID { get; }

    public abstract bool IsGun { get; }

    /// <summary>It has ammunition or wear left, or needs none.</summary>
    public abstract bool IsLoaded { get; }

    public abstract float Reach { get; }

    /// <summary>Seconds from one attack to the next.</summary>
    public abstract float Interval { get; }

    /// <summary>How fast the clip of its attack plays.</summary>
    public abstract float ClipSpeed { get; }

    /// <summary>Above 0 for an automatic gun: how often it asks for a further shot after each one.</summary>
    public abstract int BurstShots { get; }

    public virtual float Recoil => 0;

    protected PlayerObjectHolder Hero => hero;

    /// <summary>Takes an effect from the pool. It is drawn facing right.</summary>
    public static SceneObject? Show(ObjectTemplate? effect, Vector2 place, Vector2 facing)
    {
        var shown = GeneralUtils.QBCloneFromPool(effect, place);
        if (shown != null) shown.Transform.LocalScale = new Vector2(facing.X < 0 ? -1 : 1, 1);
        return shown;
    }

    /// <summary>Up, and back over the shooter's shoulder.</summary>
    public static void DumpShell(ObjectTemplate? template, Vector2 place, Vector2 facing) =>
        GunParts.ThrowShell(Show(template, place, Vector2.UnitX), facing);

    public SceneObject? Show(WeaponPart part, Vector2 place, Vector2 facing) => Show(Template(part), place, facing);

    public abstract ObjectTemplate? Template(WeaponPart part);

    /// <summary>Draws lots for one attack: a miss, a hit or a critical one.</summary>
    public abstract HitInfoData GetHitInfoData();

    /// <summary>A blow meets its target, and perhaps those around it.</summary>
    public abstract void Strike(SceneObject target, HitInfoData hit);

    public virtual void StrikeAir() { }

    /// <summary>A blow at the air wears nothing.</summary>
    public abstract void DropWeaponDurabilityAndBullet(bool hasTarget);
}
