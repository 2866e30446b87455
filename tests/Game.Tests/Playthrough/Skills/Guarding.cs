using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Defence nights as a part of life: whether to have one, the cannons for it, and what to do with its pay.</summary>
public static class Guarding
{
    private const string FullStop = "Cannon02", SteelBeam = "Item6002", ThickSkin = "Skill03";
    private const int NightsWithTwoCannons = 3;
    private const string Lost = "has lost the night";

    private static SafeHouseWeaponPlatform? EmptyPlatform => All<SafeHouseWeaponPlatform>().Find(platform => !platform.haveWeapon);

    /// <summary>Gong's present is enough for the first. He stops where the cannons would have to grow, or after a loss.</summary>
    public static bool IsUpForANight(this Bot bot) => Run.CheckShowDefendEntry() && All<DefendEntryStuff>().Count > 0 && !Enemies.Any()
        && (Run.GetCurPassId() == 1 || EmptyPlatform == null) && Run.GetCurPassId() <= NightsWithTwoCannons
        && bot.Diary.Count(Lost) == 0 && PrestigeItemMgr.Instance.CheckWorkShopNotBroken();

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
        while (bot.Learn(ThickSkin)) { }
    }

    /// <summary>The beam is bought with the favours of the first night.</summary>
    /// <returns>Whether there was room for one, and he had what it takes.</returns>
    public static bool BuildCannon(this Bot bot)
    {
        var price = DefendConfig.Instance.GetAmmunitionInfoByID(FullStop)!.makeId;
        if (Run.GetCurPassId() == 1 || EmptyPlatform is not { } platform) return false;
        if (price.Any(cost => cost.id != SteelBeam && Goods.Owned(cost.id) < cost.count)) return false;

        if (Goods.Owned(SteelBeam) == 0) bot.Buy(ShopItemType.Prestige, SteelBeam);
        bot.Note($"builds a cannon on platform {platform.index}");
        var card = bot.Open<CannonBuildUI>(platform).scrollContent.Find(FullStop)!.GetComponent<CannonBuildItem>()!;
        if (!card.select.IsActive) bot.Tap(card.openBtn.SceneObject);
        bot.Tap(card.price.payBtn.SceneObject);
        bot.Wait(1);
        bot.AnswerDialogs();
        return platform.haveWeapon;
    }
}
