using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Uses the shop of the story mode, from its home and back to it.</summary>
public static class Supplying
{
    /// <summary>Longer than a double click, and than a screen takes to open.</summary>
    private const float Pause = 0.6f;

    private static bool HasParcelWaiting =>
        ShopMgr.Instance.FreeCard > 0 || BagMgr.Instance.GetOwnedCount(DropConfig.Instance.GetDrawInfo()!.tickets) > 0;

    /// <summary>The parcel of the day, and one for each slip. It buys none.</summary>
    /// <returns>How many it has opened.</returns>
    public static int OpenFreeParcels(this Bot bot)
    {
        bot.AnswerDialogs();
        if (!HasParcelWaiting || CombatMgr.Instance.HightMapIndex < SetUpSceneUI.OffersFrom) return 0;

        bot.Note("opens parcels");
        bot.Tap("SetUpSceneUI/Bottom/Supply");
        var opened = 0;
        for (; HasParcelWaiting; opened++)
        {
            bot.Wait(Pause);
            bot.Tap("ShopListUI/ContentPanel/Parcels/OneBtn");
            bot.WaitUpTo(5, () => UIMgr.Instance.GetOpen<ShopCardShowUI>() is { closeBtn.IsActive: true });
            bot.Tap("ShopCardShowUI/CloseBtn");
        }
        bot.AnswerDialogs();
        return opened;
    }

    /// <returns>Whether it had the diamonds, and there was any left today.</returns>
    public static bool BuyEnergy(this Bot bot)
    {
        var hero = HeroMgr.Instance.HeroDataInfo;
        var bought = hero.buyEnergyCount;
        bot.Note("buys energy");
        bot.AnswerDialogs();
        bot.Tap("SetUpSceneUI/Sums/Energy/MoreBtn");
        bot.Wait(Pause);
        bot.Press(Key.E);
        bot.WaitUpTo(5, () => !World.HasPost);
        bot.AnswerDialogs();
        return hero.buyEnergyCount > bought;
    }
}
