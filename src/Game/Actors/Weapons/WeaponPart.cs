namespace KeepTheLamp;

/// <summary>The templates that belong to a weapon.</summary>
public enum WeaponPart
{
    /// <summary>What is held.</summary>
    Weapon,
    Bullet,

    /// <summary>The flash of a gun, the arc of a blow.</summary>
    Spark,
    Hit,
    BulletIcon,
    Shell,
}
