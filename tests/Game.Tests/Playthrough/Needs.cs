using static KeepTheLamp.Tests.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>How useful a thing is for the bot. It decides what to take, leave, pack and swap.</summary>
public static class Needs
{
    /// <summary>The classes of useful things, the most important first. Anything else is for swapping.</summary>
    public const int Vital = 300, ForTheRoad = 200, ForHome = 100;

    /// <summary>Enough food and medicine, in points of a bar, in the bag and at home together. The bot doesn't collect more.</summary>
    public const int FoodEnough = 1500, MedicineEnough = 2000;

    /// <summary>The greatest difference between things of the same class.</summary>
    private const int Urgency = 50;

    private const int RoundsWorthAGun = 6;

    /// <summary>In points of a bar. What is above these amounts stays at home.</summary>
    private const int FoodForADay = 200, FoodCarried = 350, StaminaCarried = 150;

    /// <summary>The materials for the workshops, and how much of each is enough.</summary>
    private static readonly Dictionary<string, int> stock = new()
    {
        [Scrap] = 40, [Planks] = 30, [Cloth] = 20, [Soap] = 10, [Nails] = 40, [Twine] = 14, [Tape] = 3, [Leather] = 6, [Pipe] = 7,
        [PistolRounds] = 200, [RifleRounds] = 60, [Shells] = 40, [Powder] = 10, [Clockwork] = 5, [Wire] = 5, [Herbs] = 6, [Seeds] = 12,
    };

    private static int MedicineCarried => Parts.HasAll ? 1500 : 900;

    private static int GunsCarried => Parts.HasAll ? 2 : 1;

    private static int BladesCarried => GunsCarried + 1;

    /// <summary>The usefulness of an item: its class, and within that its value for its weight.</summary>
    public static float Of(ItemVo item) => ClassOf(item) + (float)TradeItemData.WorthOfOne(item) / Math.Max(1, item.meta!.weight);

    /// <summary>Whether the bag has enough of an item. More would join the same stack, which can only be put down as a whole.</summary>
    public static bool IsTooMuch(ItemVo item) => item.metaID == Sweets ? Eating.Store(Bag, Eating.Stamina) >= 2 * StaminaCarried
        : (item.metaID == Nails || Parts.Reserved(item.metaID) > 0) && Owned(item.metaID) >= stock[item.metaID];

    /// <summary>The damage that the hand weapons can still do before they break.</summary>
    public static float BlowsLeft(IEnumerable<ItemVo> items) =>
        items.Where(item => AsWeapon(item) is { isShootBullet: false }).Sum(HarmLeft);

    /// <summary>The damage that the guns can still do before they break or the ammunition is used up.</summary>
    public static float ShotsLeft(IEnumerable<ItemVo> items) =>
        items.Where(IsWorthItsRounds).GroupBy(gun => AsWeapon(gun)!.bulletMetaID).Sum(guns => guns.Max(HarmLeft));

    private static float ClassOf(ItemVo item)
    {
        if (Parts.IsDue(item.metaID) || (Run.bedWorkshopLevel == 0 && item.metaID is Planks or Cloth)) return Vital;
        if (Eating.Gives(item, Eating.Food) > 0) return ClassOfFood(item);
        if (Eating.Gives(item, Eating.Health) > 0)
            return Besides(item, Eating.Health) < MedicineCarried ? Vital : ForStore(item, Eating.Health, MedicineEnough);
        if (AsWeapon(item) is { } weapon) return IsAmongHisBest(item, weapon) ? Vital : IsSpareWeapon(item) ? ForHome : 0;
        if (item.meta!.type == MetaItem.ITEM_TYPE.EQUIPMENT) return item.isWear || Wearing.IsBetter(item) ? Vital : 0;
        if (IsAmmunition(item)) return Vital;
        if (Eating.Gives(item, Eating.Stamina) > 0) return Besides(item, Eating.Stamina) < StaminaCarried ? ForTheRoad : ForHome;
        if (item.metaID is FireBottle or Goods.Grenade || Eating.Gives(item, ITEM_EFFECT_TYPE.ADD_ATTACK) > 0) return ForTheRoad;

        var elsewhere = Owned(item.metaID) - (Bag.Contains(item) ? item.num : 0);
        return ForStore(elsewhere, stock.GetValueOrDefault(item.metaID));
    }

    /// <summary>The class of food. Raw food is for the kitchen, unless there is nothing else.</summary>
    private static float ClassOfFood(ItemVo item)
    {
        var isRaw = Eating.IsRaw(item);
        var besides = isRaw ? Eating.ReadyFood(AllOwned) + Eating.Store(Bag.Except([item]).Where(Eating.IsRaw), Eating.Food)
            : Eating.ReadyFood(Bag.Except([item]));
        return besides < FoodForADay ? Vital + Urgency : besides < FoodCarried ? ForTheRoad : ForStore(item, Eating.Food, FoodEnough);
    }

    private static float ForStore(ItemVo item, ITEM_EFFECT_TYPE need, int enough) =>
        ForStore(Eating.Store(AllOwned.Except([item]), need), enough);

    /// <summary>The usefulness of something for the store at home: the less there is, the more useful.</summary>
    private static float ForStore(float owned, int enough) => owned < enough ? ForHome + Urgency * (1 - owned / enough) : 0;

    /// <summary>What the rest of the bag gives of the same.</summary>
    private static float Besides(ItemVo item, ITEM_EFFECT_TYPE need) => Eating.Store(Bag.Except([item]), need);

    private static bool IsAmmunition(ItemVo item) => Bag.Exists(gun => AsWeapon(gun)?.bulletMetaID == item.metaID && IsWorthItsRounds(gun));

    /// <summary>Whether a gun is worth the weight of its ammunition. A nail gun isn't, once there is an axe.</summary>
    private static bool IsWorthItsRounds(ItemVo item) =>
        AsWeapon(item) is { isShootBullet: true } gun && (gun.bulletMetaID != Nails || !AllOwned.Any(his => his.metaID == Axe));

    /// <summary>Whether it is needed to replace a weapon that breaks.</summary>
    private static bool IsSpareWeapon(ItemVo item) =>
        (item.metaID == Axe || IsWorthItsRounds(item)) && AllOwned.Except([item]).Count(his => his.metaID == item.metaID) < 2;

    private static float HarmLeft(ItemVo item) => AsWeapon(item) is not { } weapon ? 0
        : weapon.attackValue * (weapon.isShootBullet ? Math.Min(item.durability, Owned(weapon.bulletMetaID)) : item.durability);

    /// <summary>Whether a weapon is among the best. Wide blades come first. Of two guns with the same ammunition, one is enough.</summary>
    private static bool IsAmongHisBest(ItemVo item, MetaWeaponInfo weapon)
    {
        var rivals = Bag.Union([item]).Where(other => AsWeapon(other)?.isShootBullet == weapon.isShootBullet)
            .OrderByDescending(other => HarmLeft(other) * AsWeapon(other)!.attackValue / AsWeapon(other)!.coolDown);
        var best = weapon.isShootBullet
            ? rivals.Where(gun => IsWorthItsRounds(gun) && Owned(AsWeapon(gun)!.bulletMetaID) >= RoundsWorthAGun)
                .DistinctBy(gun => AsWeapon(gun)!.bulletMetaID)
            : rivals;
        var widest = rivals.Where(other => AsWeapon(other)!.HitRange > 0).Take(1);
        return widest.Union(best).Take(weapon.isShootBullet ? GunsCarried : BladesCarried).Contains(item);
    }
}
