using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Uses the shop of the story mode, from its home and back to it.</summary>
public static class Supplying
{
    /// <summary>The time between two clicks. It is longer than a double click, and than a screen needs to open.</summary>
    private const float Pause = 0.6f;

    private static bool HasParcelWaiting =>
        ShopMgr.Instance.FreeCard > 0 || BagMgr.Instance.GetOwnedCount(DropConfig.Instance.GetDrawInfo()!.tickets) > 0;

    /// <summary>Opens the free parcel of the day, and one for each voucher. None is bought.</summary>
    /// <returns>The number of opened parcels.</returns>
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

    public static void TakeFreeBag(this Bot bot)
    {
        bot.Note("takes the free bag");
        bot.AnswerDialogs();
        foreach (var key in (Key[])[Key.G, Key.Digit2, Key.Z]) bot.Press(key);
        bot.WaitUpTo(5, () => !World.HasPost);
        bot.AnswerDialogs();
    }

    /// <summary>Buys the wanted offers of the odd shelf.</summary>
    public static void BuyFromShelf(this Bot bot, Func<ShopSellItem, bool> isWanted)
    {
        bot.AnswerDialogs();
        bot.Press(Key.P);
        bot.Press(Key.Digit4);
        bot.WaitUpTo(5, () => !World.HasPost);
        foreach (var (index, offer) in ShopMgr.Instance.GetShopRdmItemList().Index())
        {
            if (offer.num == 0 || !isWanted(offer)) continue;

            bot.Note($"buys {offer.num} of item {offer.id} for {offer.price}");
            bot.Tap($"Offer{index + 1}/BuyBtn");
            bot.Wait(Pause);
            if (IsOpen(nameof(TipsUI))) bot.Press(Key.Enter);
            bot.WaitUpTo(5, () => !World.HasPost);
            if (IsOpen(nameof(GainItemsUI))) bot.Tap("GainItemsUI/ContentPanel/OkBtn");
        }
        bot.AnswerDialogs();
    }

    /// <returns>Whether there were enough diamonds, and energy was left for today.</returns>
    public static bool BuyEnergy(this Bot bot) => bot.BuyMore("Energy");

    /// <returns>Whether there were enough diamonds.</returns>
    public static bool BuyGold(this Bot bot) => bot.BuyMore("Gold");

    private static bool BuyMore(this Bot bot, string goods)
    {
        var hero = Current.Hero;
        var bought = hero.buyEnergyCount + hero.buyCoinCount;
        bot.Note($"buys {goods}");
        bot.AnswerDialogs();
        bot.Tap($"SetUpSceneUI/Sums/{goods}/MoreBtn");
        bot.Wait(Pause);
        bot.Press(Key.E);
        bot.WaitUpTo(5, () => !World.HasPost);
        bot.AnswerDialogs();
        return hero.buyEnergyCount + hero.buyCoinCount > bought;
    }
}
