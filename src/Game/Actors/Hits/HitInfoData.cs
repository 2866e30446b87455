namespace KeepTheLamp;

/// <summary>The values of one hit: damage, attacker, weapon. It is passed to the victim, which works out what happens.</summary>
/// <remarks>Several victims can get the same object. To change a value for one of them, make a copy with <c>with</c>.</remarks>
public sealed record HitInfoData
{
    /// <summary>A damage that kills any actor. It doesn't count as a kill of the hero.</summary>
    public const int ScriptedKill = int.MaxValue;

    public SceneObject? attacker;
    public int attackValue;
    public bool isCriticalHit;

    /// <summary>Whether this is bleeding, which ignores armour and doesn't make the victim flinch.</summary>
    public bool isContinueHurt;

    /// <summary>Whether armour doesn't reduce the damage.</summary>
    public bool isOnlyCaculateAttack;

    /// <summary>Whether shields don't stop it.</summary>
    public bool breaksThrough;

    /// <summary>The weapon for the sound when the hero is hit.</summary>
    public string weaponId = "";

    /// <summary>The weapon for the sound when another actor is hit.</summary>
    public string weaponID = "";

    public bool IsMiss => attackValue < 1;
}
