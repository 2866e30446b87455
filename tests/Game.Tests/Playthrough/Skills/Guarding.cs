using static KeepTheLamp.Tests.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Defence nights as a part of life: whether to have one, the cannons for it, and what to do with its pay.</summary>
public static class Guarding
{
    private const string FullStop = "Cannon02", ThickSkin = "Skill03";
    private const string Rations = "ShopItem021", Medicine = "ShopItem022", Ammunition = "ShopItem023";
    private const string Lost = "has lost the night";

    /// <summary>For the later ones he wants balconies: they would wreck a house that has only its porches.</summary>
    private const int NightsWithTwoCannons = 5;

    /// <summary>Points of a bar. With less in the house he goes shopping.</summary>
    private const int FoodInStore = 600, MedicineInStore = 600;

    private static List<SafeHouseWeaponPlatform> Platforms => All<SafeHouseWeaponPlatform>();

    private static int AdvisedLevel => DefendConfig.Instance.GetDFCheckPointInfo(Run.GetCurPassId())?.gain[0].level ?? 0;

    /// <summary>Gong's present is enough for the first. Later he takes her advice, and a level more for each lost night.</summary>
    public static bool AreCannonsReady(this Bot bot) => Run.GetCurPassId() == 1
        || Platforms.TrueForAll(platform => LevelOn(platform) >= AdvisedLevel + bot.Diary.Count(Lost));

    public static bool IsUpForANight(this Bot bot) => Run.CheckShowDefendEntry() && All<DefendEntryStuff>().Count > 0 && !Enemies.Any()
        && (Run.GetCurPassId() <= NightsWithTwoCannons || Platforms.Count > 2)
        && bot.AreCannonsReady() && PrestigeItemMgr.Instance.CheckWorkShopNotBroken();

    public static void HoldTheHouse(this Bot bot)
    {
        // Midnight may pass on the way to her.
        bot.Open<DefendEntryUI>(All<DefendEntryStuff>().Single());
        if (!Run.CheckShowDefendEntry()) return;

        bot.BangTheGong();
        bot.Defend();
        bot.Note(DFGameMgr.Instance.IsWin ? "has won the night" : Lost);
        bot.GoToBed();
        while (!IsOnFoot) bot.Wait();
        bot.Wait(1);
        bot.BuySupplies();
        while (!Parts.IsEndInSight && bot.Learn(ThickSkin)) { }
    }

    /// <summary>For coins, when the house runs short. The last of them are kept for the runway.</summary>
    public static void BuySupplies(this Bot bot)
    {
        if (Eating.Store(AllOwned, Eating.Food) < FoodInStore) BuyIfHeCan(Rations);
        if (Eating.Store(AllOwned, Eating.Health) < MedicineInStore) BuyIfHeCan(Medicine);
        if (Parts.HasAll && Needs.ShotsLeft(AllOwned) < Living.ShotsForRunway) BuyIfHeCan(Ammunition);

        void BuyIfHeCan(string id)
        {
            var price = MetaItemConfig.instance.GetMetaShopItemByID(id)!.diamondCostNum;
            if (Current.Account.coins >= price) bot.Buy(ShopItemType.BuJi, id);
        }
    }

    /// <summary>Builds the cannon that is missing, or improves the weakest.</summary>
    /// <returns>Whether he had what it takes.</returns>
    public static bool ArmTheHouse(this Bot bot)
    {
        var platform = Platforms.MinBy(LevelOn)!;
        if (!platform.haveWeapon) return bot.Afford(Cannon(FullStop).makeId) && bot.BuildCannon(platform.index, FullStop);

        var cannon = Cannon(DFServerDataMgr.Instance.GetWeaponId(platform.index));
        return bot.Afford(cannon.PriceToUpgrade(LevelOn(platform))) && bot.UpgradeCannon(platform.index);
    }

    /// <summary>Buys the cement and the beams of a price for favours, if he has the rest.</summary>
    /// <returns>Whether he has all of it now.</returns>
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
