namespace KeepTheLamp;

/// <summary>One shot, blow, blast or drop of blood on its way. What it does is the business of whoever is hit.</summary>
/// <remarks>Several victims may be given the same one: whoever wants another value makes a copy with <c>with</c>.</remarks>
public sealed record HitInfoData
{
    /// <summary>Kills anybody, and nobody gets the credit.</summary>
    public const int ScriptedKill = int.MaxValue;

    public SceneObject? attacker;
    public int attackValue;
    public bool isCriticalHit;

    /// <summary>Bleeding: it goes through armour, and nobody flinches.</summary>
    public bool isContinueHurt;

    /// <summary>The value is final: armour takes nothing off.</summary>
    public bool isOnlyCaculateAttack;

    /// <summary>No shield holds it up.</summary>
    public bool breaksThrough;

    /// <summary>Chooses the sound when the hero is hit.</summary>
    public string weaponId = "";

    /// <summary>Chooses the sound when anybody else is hit.</summary>
    public string weaponID = "";

    public bool IsMiss => attackValue < 1;
}
