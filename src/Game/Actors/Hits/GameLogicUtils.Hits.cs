namespace KeepTheLamp;

// Hits several enemies at once, as a blast does.
public static partial class GameLogicUtils
{
    /// <summary>Which actors a blast hurts.</summary>
    public enum HIT_TYPE { GOOD_MAN, BAD_MAN, ALL }

    /// <summary>Hits all actors within a range to the left and right, up to the next wall.</summary>
    /// <param name="ignoresArmour">Whether armour doesn't reduce the damage.</param>
    public static void HitTargetWithRange(
        Vector2 position, float range, SceneObject? attacker, int attackValue, HIT_TYPE hitType, bool ignoresArmour, int limitCount,
        string weaponID = "")
    {
        var victims = new Victims(hitType);
        victims.AddAround(position, range, limitCount);
        victims.Hit(new HitInfoData
        {
            attacker = attacker,
            attackValue = attackValue,
            isOnlyCaculateAttack = ignoresArmour,
            weaponID = weaponID,
        });
    }
}
