using static KeepTheLamp.Tests.Playthrough.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>What a thing is worth to him: that decides what he takes, leaves, packs and swaps.</summary>
public static class Needs
{
    /// <summary>The classes of need. What is in none of them is for swapping.</summary>
    public const int Vital = 300, ForTheRoad = 200, ForHome = 100;

    private const int BladesCarried = 2, GunsCarried = 2, RoundsWorthAGun = 6, FoodCarried = 400;

    private static readonly Dictionary<string, int> stock = new()
    {
        [Planks] = 12, [Scrap] = 12, [Cloth] = 18, [Twine] = 10, [Nails] = 30, [Tape] = 3, [Pipe] = 3, [Powder] = 10, [Soap] = 12,
        [Clockwork] = 3, [Seeds] = 16, [Leather] = 8, [Herbs] = 10, [PistolRounds] = 100, [RifleRounds] = 100, [Shells] = 50,
    };

    /// <summary>Within its class, by what it is worth for its weight.</summary>
    public static float Of(ItemVo item) => ClassOf(item) + (float)TradeItemData.WorthOfOne(item) / Math.Max(1, item.meta!.weight);

    /// <summary>The harm that his blades and clubs will do before the last one breaks.</summary>
    public static float BlowsLeft(IEnumerable<ItemVo> items) =>
        items.Sum(item => AsWeapon(item) is { isShootBullet: false } weapon ? weapon.attackValue * item.durability : 0);

    private static int ClassOf(ItemVo item)
    {
        if (Eating.Gives(item, Eating.Food) > 0 && Eating.Store(Bag.Except([item]), Eating.Food) > FoodCarried) return ForHome;
        if (Eating.Gives(item, Eating.Health) > 0 || Parts.Reserved(item.metaID) > 0) return Vital;
        if (AsWeapon(item) is { } weapon) return IsAmongHisBest(item, weapon) ? Vital : weapon.isShootBullet ? ForHome : 0;
        if (item.meta!.type == MetaItem.ITEM_TYPE.EQUIPMENT) return item.isWear || Wearing.IsBetter(item) ? Vital : 0;
        if (item.meta.isUseable || IsAmmunition(item) || item.metaID is FireBottle or Goods.Grenade) return ForTheRoad;

        var elsewhere = Owned(item.metaID) - (Bag.Contains(item) ? item.num : 0);
        return elsewhere < stock.GetValueOrDefault(item.metaID) ? ForHome : 0;
    }

    private static bool IsAmmunition(ItemVo item) => Bag.Exists(gun => AsWeapon(gun)?.bulletMetaID == item.metaID);

    /// <summary>Of two guns that fire the same rounds one is enough.</summary>
    private static bool IsAmongHisBest(ItemVo item, MetaWeaponInfo weapon)
    {
        var rivals = Bag.Union([item]).Where(other => AsWeapon(other)?.isShootBullet == weapon.isShootBullet)
            .OrderByDescending(other => AsWeapon(other)!.attackValue * other.durability);
        var best = weapon.isShootBullet
            ? rivals.Where(gun => Owned(AsWeapon(gun)!.bulletMetaID) >= RoundsWorthAGun).DistinctBy(gun => AsWeapon(gun)!.bulletMetaID)
            : rivals;
        return best.Take(weapon.isShootBullet ? GunsCarried : BladesCarried).Contains(item);
    }
}
