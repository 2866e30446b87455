namespace KeepTheLamp;

/// <summary>The kinds of object templates that a weapon has.</summary>
public enum WeaponPart
{
    /// <summary>The weapon in the hand.</summary>
    Weapon,
    Bullet,

    /// <summary>The flash of a gun, the arc of a blow.</summary>
    Spark,
    Hit,
    BulletIcon,
    Shell,

    /// <summary>Another name in scripts.</summary>
    HitFX = Hit,
}
