using static KeepTheLamp.Tests.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>What a thing is worth to him: that decides what he takes, leaves, packs and swaps.</summary>
public static class Needs
{
    /// <summary>The classes of need. What is in none of them is for swapping.</summary>
    public const int Vital = 300, ForTheRoad = 200, ForHome = 100;

    /// <summary>The most by which a thing goes before the others of its class.</summary>
    private const int Urgency = 50;

    private const int RoundsWorthAGun = 6, SweetsCarried = 8;

    /// <summary>Points of a bar. More stays at home.</summary>
    private const int FoodForADay = 200, FoodCarried = 400, MedicineCarried = 900;

    /// <summary>What the benches use, the most urgent first, and how much of it is enough.</summary>
    private static readonly (string Item, int Enough)[] stock =
    [
        (Planks, 24), (Scrap, 20), (Soap, 12), (Cloth, 18), (Nails, 50), (Twine, 10), (PistolRounds, 200), (Powder, 10), (Tape, 3),
        (RifleRounds, 100), (Shells, 50), (Leather, 8), (Herbs, 10), (Seeds, 16), (Pipe, 4),
    ];

    private static int GunsCarried => Parts.HasAll ? 2 : 1;

    private static int BladesCarried => GunsCarried + 1;

    /// <summary>Within its class, by what it is worth for its weight.</summary>
    public static float Of(ItemVo item) => ClassOf(item) + (float)TradeItemData.WorthOfOne(item) / Math.Max(1, item.meta!.weight);

    /// <summary>It would join a stack that he can't put down, and that is large enough.</summary>
    public static bool IsTooMuch(ItemVo item) => item.metaID == Sweets ? InBag(Sweets) >= SweetsCarried
        : Parts.Reserved(item.metaID) > 0 && Owned(item.metaID) >= Array.Find(stock, entry => entry.Item == item.metaID).Enough;

    /// <summary>The harm that his blades and clubs will do before the last one breaks.</summary>
    public static float BlowsLeft(IEnumerable<ItemVo> items) =>
        items.Where(item => AsWeapon(item) is { isShootBullet: false }).Sum(HarmLeft);

    private static int ClassOf(ItemVo item)
    {
        if (Parts.IsDue(item.metaID)) return Vital;
        if (Eating.Gives(item, Eating.Food) > 0)
        {
            var besides = Besides(item, Eating.Food);
            return besides < FoodForADay ? Vital + Urgency : besides < FoodCarried ? ForTheRoad : ForHome + Urgency / 2;
        }
        if (Eating.Gives(item, Eating.Health) > 0) return Besides(item, Eating.Health) < MedicineCarried ? Vital : ForHome;
        if (AsWeapon(item) is { } weapon) return IsAmongHisBest(item, weapon) ? Vital : weapon.isShootBullet ? ForHome : 0;
        if (item.meta!.type == MetaItem.ITEM_TYPE.EQUIPMENT) return item.isWear || Wearing.IsBetter(item) ? Vital : 0;
        if (IsAmmunition(item)) return Vital;
        if (item.meta.isUseable || item.metaID is FireBottle or Goods.Grenade) return ForTheRoad;

        var rank = Array.FindIndex(stock, entry => entry.Item == item.metaID);
        var elsewhere = Owned(item.metaID) - (Bag.Contains(item) ? item.num : 0);
        return rank >= 0 && elsewhere < stock[rank].Enough ? ForHome + Urgency - 2 * rank : 0;
    }

    /// <summary>What the rest of the bag gives.</summary>
    private static float Besides(ItemVo item, ITEM_EFFECT_TYPE need) => Eating.Store(Bag.Except([item]), need);

    private static bool IsAmmunition(ItemVo item) => Bag.Exists(gun => AsWeapon(gun)?.bulletMetaID == item.metaID);

    private static float HarmLeft(ItemVo item) => AsWeapon(item) is not { } weapon ? 0
        : weapon.attackValue * (weapon.isShootBullet ? Math.Min(item.durability, Owned(weapon.bulletMetaID)) : item.durability);

    /// <summary>A wide blade comes first. Of two guns that fire the same rounds one is enough.</summary>
    private static bool IsAmongHisBest(ItemVo item, MetaWeaponInfo weapon)
    {
        var rivals = Bag.Union([item]).Where(other => AsWeapon(other)?.isShootBullet == weapon.isShootBullet)
            .OrderByDescending(HarmLeft);
        var best = weapon.isShootBullet
            ? rivals.Where(gun => Owned(AsWeapon(gun)!.bulletMetaID) >= RoundsWorthAGun).DistinctBy(gun => AsWeapon(gun)!.bulletMetaID)
            : rivals;
        var widest = rivals.Where(other => AsWeapon(other)!.HitRange > 0).Take(1);
        return widest.Union(best).Take(weapon.isShootBullet ? GunsCarried : BladesCarried).Contains(item);
    }
}
