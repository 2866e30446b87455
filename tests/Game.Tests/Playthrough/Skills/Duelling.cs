using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Fights bosses: throws things and stays out of their reach.</summary>
public static class Duelling
{
    private const float TooNear = 2.6f, FarEnough = 4.5f;
    private const float ShortestThrow = 2.5f, LongestThrow = 6;

    private static readonly string[] explosives = [Goods.Grenade, Goods.FireBottle];
    private static readonly Key[] itemKeys = [Key.Digit5, Key.Digit6, Key.Digit7, Key.Digit8];

    private static float Facing => Tools.Instance.GetPlayerObjectHolder()!.Facing.X;

    /// <summary>Throws an item to the side that the hero faces. It is put at hand first if needed.</summary>
    public static void Throw(this Bot bot, ItemVo item)
    {
        if (!item.isWear) bot.Wear(item);
        if (Array.IndexOf(Survivor.useableItemList, item) is not (>= 0 and var slot)) return;

        bot.Note($"throws {item.metaID}");
        bot.Press(itemKeys[slot]);
    }

    /// <returns>Whether there was something to throw, and the enemy stood at the right distance.</returns>
    public static bool ThrowAt(this Bot bot, ZombieObjectHolder enemy)
    {
        if (!IsInTheOpen(enemy) || Ahead(enemy) * Facing is < ShortestThrow or > LongestThrow) return false;

        var hasRoom = Survivor.useableItemList.Contains(null);
        var item = Bag.Find(item => explosives.Contains(item.metaID) && (item.isWear || hasRoom));
        if (item != null) bot.Throw(item);
        return item != null;
    }

    /// <summary>Walks away from an enemy while the hero has a gun. With a wall behind him, he goes past the enemy.</summary>
    /// <returns>Whether it was needed.</returns>
    public static bool KeepAwayFrom(this Bot bot, ZombieObjectHolder enemy)
    {
        if (!Fighting.HasGunInHand || !IsInTheOpen(enemy) || Distance(enemy) > TooNear) return false;

        var away = Ahead(enemy) > 0 ? -1 : 1;
        var side = HasRoom(away) ? away : -away;
        if (!HasRoom(side)) return false;

        bot.Note("keeps his distance");
        bot.Hold(side < 0 ? Key.A : Key.D, 3, () => enemy == null || Distance(enemy) > FarEnough || TopWindow != null);
        return true;
    }

    private static bool IsInTheOpen(ZombieObjectHolder enemy) => FloorsUp(enemy) == 0 && Walking.DoorBefore(enemy) == null;

    private static bool HasRoom(int side)
    {
        var inTheWay = new List<RayHit>();
        var walls = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
        Physics.CastRay(Hero.Position + Vector2.UnitY, new Vector2(side, 0), FarEnough, walls, inTheWay);
        return inTheWay.Count == 0;
    }
}
