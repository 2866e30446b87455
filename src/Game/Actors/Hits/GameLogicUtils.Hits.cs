namespace KeepTheLamp;

public static partial class GameLogicUtils
{
    /// <summary>Whom a blast hurts.</summary>
    public enum HIT_TYPE { GOOD_MAN, BAD_MAN, ALL }

    /// <summary>Hits whoever stands within the range to the left or right, up to a wall.</summary>
    /// <param name="isCaculteAttack">The value is final: armour takes nothing off.</param>
    /// <param name="weaponID">What the victims sound like. A blast needs none: it is loud enough.</param>
    public static void HitTargetWithRange(
        Vector2 position, float range, SceneObject? attacker, int attackValue, HIT_TYPE hitType, bool isCaculteAttack, int limitCount,
        string weaponID = "")
    {
        var victims = new Victims(hitType);
        victims.AddAround(position, range, limitCount);
        victims.Hit(new HitInfoData
        {
            attacker = attacker,
            attackValue = attackValue,
            isOnlyCaculateAttack = isCaculteAttack,
            weaponID = weaponID,
        });
    }
}
