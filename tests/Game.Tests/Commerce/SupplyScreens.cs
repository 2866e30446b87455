/*
 * Brings the game to the story mode's supply screens, both as screen states and as starting points
 * for tests. Each state begins with AtHomeWith, directly or through another state, which stocks
 * the server and then opens the home; key presses and taps lead on from there. Some states differ
 * just in how long the game runs after the last key.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes.Fights;

namespace KeepTheLamp.Tests.Commerce;

/// <summary>The shop of the story mode, reached from its home.</summary>
public static class SupplyScreens
{
    /// <summary>
    /// The id of the slip item, taken from the draw settings, which must be loaded first.
    /// </summary>
    public static int Slip => DropConfig.Instance.GetDrawInfo()!.tickets;

    /// <summary>
    /// Gold and slips are entered on the server before the home opens. With slips at 0 nothing is
    /// added, and gold is set to 30,000 rather than added to.
    /// </summary>
    public static LoggedInGame AtHomeWith(this LoggedInGame game, int diamonds = 2000, int slips = 0, int won = 4)
    {
        if (slips > 0) game.Server.The<StoryBag>().Add(Slip, slips);
        game.Server.The<Purse>().gold = 30_000;
        return game.Owning(diamonds: diamonds).AtStoryHome(won);
    }

    [ScreenState]
    public static void ShopListUI(LoggedInGame game) => game.AtHomeWith(slips: 3).Hit(Key.P);

    [ScreenState]
    public static void ShopListUI_diamonds(LoggedInGame game) => game.AtHomeWith().Press("Sums/Diamonds/MoreBtn");

    [ScreenState]
    public static void ShopListUI_packs(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.Digit3);

    [ScreenState]
    public static void ShopListUI_shelf(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.Digit4);

    /// <summary>
    /// Two changes of the shelf and a press on the second offer, then three seconds for the screen
    /// to come to rest.
    /// </summary>
    [ScreenState]
    public static void ShopListUI_shelf_picked_over(LoggedInGame game) =>
        game.AtHomeWith().Hit(Key.P, Key.Digit4, Key.R, Key.R).Press("Offer2/BuyBtn").Step(3);

    [ScreenState]
    public static void TipsUI_buying(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.Digit3).Press("Offer2/BuyBtn");

    [ScreenState]
    public static void ShopPackDetailUI(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.Digit3).Press("Offer7/Goods");

    /// <summary>
    /// Twelve slips are enough for a row of ten, so no question about missing slips gets in the
    /// way.
    /// </summary>
    [ScreenState]
    public static void ShopCardShowUI(LoggedInGame game) => game.AtHomeWith(slips: 12).Hit(Key.P, Key.R).Step(2.5f);

    /// <summary>
    /// The same draw as above, stopped after 0.3 seconds while the show is still running.
    /// </summary>
    [ScreenState]
    public static void ShopCardShowUI_bursting(LoggedInGame game) => game.AtHomeWith(slips: 12).Hit(Key.P, Key.R).Step(0.3f);

    [ScreenState]
    public static void ShopCardShowUI_one_skipped(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.E, Key.Space);

    /// <summary>
    /// Needs no slips, since the first parcel of the day is free.
    /// </summary>
    [ScreenState]
    public static void ShopCardShowUI_one_closed(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.E);

    /// <summary>
    /// A row isn't free, so without slips R brings up the offer to buy them.
    /// </summary>
    [ScreenState]
    public static void NewTipUI_no_slips(LoggedInGame game) => game.AtHomeWith().Hit(Key.P, Key.R);

    [ScreenState]
    public static void ShopCardNoticeUI(LoggedInGame game)
    {
        game.AtHomeWith();
        // Opened from code and not by keys; the count has to be set before the screen settles.
        UIMgr.Instance.Open<ShopCardNoticeUI>().SetCount(DrawInfo.InARow);
        game.Settle();
    }

    [ScreenState]
    public static void ProbabilityUI(LoggedInGame game) => game.AtHomeWith().Hit(Key.P).Press("Parcels/OddsBtn");

    [ScreenState]
    public static void PurchaseEnergyUI(LoggedInGame game) => game.AtHomeWith().Press("Sums/Energy/MoreBtn").Hit(Key.E);

    [ScreenState]
    public static void PurchaseEnergyUI_gold(LoggedInGame game) => game.AtHomeWith().Press("Sums/Gold/MoreBtn");

    [ScreenState]
    public static void ActivityListUI_story_daily(LoggedInGame game) => game.AtHomeWith().Hit(Key.G, Key.Digit2);

    [ScreenState]
    public static void ActivityListUI_story_tickets(LoggedInGame game) =>
        game.AtHomeWith().Hit(Key.G, Key.Digit3, Key.X).PayAtTheTill();

    [ScreenState]
    public static void ActivityListUI_story_ladder(LoggedInGame game)
    {
        // Starts from the paid card, so the ladder opens with a sum already paid towards its
        // steps.
        ActivityListUI_story_tickets(game);
        game.Hit(Key.Digit4);
    }
}
