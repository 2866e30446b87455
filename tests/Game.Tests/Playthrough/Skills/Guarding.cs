using static KeepTheLamp.Tests.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Decides about defence nights: when to begin one, which cannons to build, and how to use the reward.</summary>
public static class Guarding
{
    private const string Lost = "has lost the night";

    /// <summary>Up to this night, two cannons are enough. The later ones need the upper platforms too.</summary>
    private const int NightsWithTwoCannons = 5;

    /// <summary>In points of a bar. With less at home, the bot buys supplies.</summary>
    private const int FoodInStore = 600, MedicineInStore = 600;

    private static List<SafeHouseWeaponPlatform> Platforms => All<SafeHouseWeaponPlatform>();

    private static int AdvisedLevel => DefendConfig.Instance.GetDFCheckPointInfo(Run.GetCurPassId())?.gain[0].level ?? 0;

    /// <summary>
    /// Whether the cannons are good enough. For the first night, the free one is. Later it is the advised level, and one more for each lost
    /// night.
    /// </summary>
    public static bool AreCannonsReady(this Bot bot) => Run.GetCurPassId() == 1
        || Platforms.TrueForAll(platform => LevelOn(platform) >= AdvisedLevel + bot.Diary.Count(Lost));

    public static bool IsUpForANight(this Bot bot) => Run.CheckShowDefendEntry() && All<DefendEntryStuff>().Count > 0 && !Enemies.Any()
        && (Run.GetCurPassId() <= NightsWithTwoCannons || Platforms.Count > 2)
        && bot.AreCannonsReady() && PrestigeItemMgr.Instance.CheckWorkShopNotBroken();

    public static void HoldTheHouse(this Bot bot)
    {
        // Checked again at the screen, since a new day can begin on the way there.
        bot.Open<DefendEntryUI>(All<DefendEntryStuff>().Single());
        if (!Run.CheckShowDefendEntry()) return;

        bot.BangTheGong();
        bot.Defend();
        bot.Note(DFGameMgr.Instance.IsWin ? "has won the night" : Lost);
        bot.GoToBed();
        while (!IsOnFoot) bot.Wait();
        bot.Wait(1);
        bot.BuySupplies();
        while (!Parts.IsEndInSight && bot.Learn(SkillIds.ThickSkin)) { }
    }

    /// <summary>Buys supplies for coins when there are few left at home. Some coins are kept for the airport fight.</summary>
    public static void BuySupplies(this Bot bot)
    {
        if (Eating.Store(AllOwned, Eating.Food) < FoodInStore) BuyIfHeCan(ShopIds.Rations);
        if (Eating.Store(AllOwned, Eating.Health) < MedicineInStore) BuyIfHeCan(ShopIds.Medicine);
        if (Parts.HasAll && Needs.ShotsLeft(AllOwned) < Living.ShotsForRunway) BuyIfHeCan(ShopIds.Ammunition);

        void BuyIfHeCan(string id)
        {
            var price = MetaItemConfig.instance.GetMetaShopItemByID(id)!.diamondCostNum;
            if (Current.Account.coins >= price) bot.Buy(ShopItemType.BuJi, id);
        }
    }

    /// <summary>Builds a missing cannon, or upgrades the weakest one.</summary>
    /// <returns>Whether it could be paid.</returns>
    public static bool ArmTheHouse(this Bot bot)
    {
        var platform = Platforms.MinBy(LevelOn)!;
        if (!platform.haveWeapon)
            return bot.Afford(Cannon(CannonIds.FullStop).makeId) && bot.BuildCannon(platform.index, CannonIds.FullStop);

        var cannon = Cannon(DFServerDataMgr.Instance.GetWeaponId(platform.index));
        return bot.Afford(cannon.PriceToUpgrade(LevelOn(platform))) && bot.UpgradeCannon(platform.index);
    }

    /// <summary>Buys the missing building materials of a price for prestige, if everything else is there.</summary>
    /// <returns>Whether the price can be paid now.</returns>
    public static bool Afford(this Bot bot, IdCount[] price)
    {
        var missing = price.SelectMany(cost => Enumerable.Repeat(cost.id, Math.Max(0, cost.count - Owned(cost.id)))).ToList();
        if (!missing.TrueForAll(MetaItemConfig.instance.CheckIsPrestgeItem)) return false;
        if (missing.Sum(FavoursFor) > HeroMgr.Instance.HeroDataInfo.prestigeCoin) return false;

        foreach (var item in missing) bot.Buy(ShopItemType.Prestige, item);
        return price.All(cost => Owned(cost.id) >= cost.count);
    }

    private static int FavoursFor(string item) => DropConfig.Instance.prestige.Single(offer => offer.ID == item).P_price;

    private static AmmunitionInfo Cannon(string id) => DefendConfig.Instance.GetAmmunitionInfoByID(id)!;

    private static int LevelOn(SafeHouseWeaponPlatform platform) =>
        platform.haveWeapon ? DFServerDataMgr.Instance.GetWeaponLv(platform.index) : 0;
}
