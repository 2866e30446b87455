/*
 * Plays the story mode's shop through its screens and checks that what a label promises is what
 * the player pays and gets. A test opens a screen by way of SupplyScreens, reads prices and goods
 * off it, presses buttons and compares the outcome with the hero, the bag and the server's stock.
 * Buy carries out one purchase from an offer card and returns the gain, Number turns labels into
 * integers, and AssertBooksAgree compares the client's holdings with the server's. Labels and
 * balances have to be read before the press that changes them.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Modes.Fights;
using KeepTheLamp.Tests.Net;
using KeepTheLamp.Tests.Playthrough;
using Pb;
using static KeepTheLamp.Tests.Commerce.SupplyScreens;

namespace KeepTheLamp.Tests.Commerce;

public sealed class StoryShopTests : LoggedInTest
{
    private const string Pages = "ShopListUI/ContentPanel/";
    /// <summary>
    /// Goes between a page and an offer's number: Pages + "Packs" + Cards + 7 gives
    /// ShopListUI/ContentPanel/Packs/Viewport/Content/Offer7.
    /// </summary>
    private const string Cards = "/Viewport/Content/Offer";
    private const string Popup = "PurchaseEnergyUI/ContentPanel/";

    private static bool IsRevealing => UIMgr.Instance.CheckUIIsOpen(nameof(ShopCardShowUI));

    /// <summary>
    /// The server's side of the bag, against which the client's BagMgr is checked.
    /// </summary>
    private StoryBag Books => game.Server.The<StoryBag>();

    [Test]
    public void Every_pack_gives_what_it_lists_for_the_price_on_its_card()
    {
        ShopListUI_packs(game);
        foreach (var pack in DropConfig.Instance.GetShop4List())
        {
            var card = $"{Pages}Packs{Cards}{pack.ID}";
            game.Press(card + "/InfoBtn");
            var listed = game.Find("ShopPackDetailUI/ContentPanel/List/Viewport/Content").Children
                .Select(cell => cell.GetComponent<TaskAwardItem>()!).Select(cell => (cell.nameTxt!.text, Number(cell.num))).ToList();
            // The detail window has to go before Buy presses the button on the card behind it.
            game.Hit(Key.Escape);

            // The order of the goods doesn't matter, but each name and count must match, with
            // nothing extra.
            Assert.That(Buy(card), Is.EquivalentTo(listed), pack.name);
        }
        AssertBooksAgree();
    }

    [Test]
    public void Every_offer_on_the_shelf_is_sold_once_as_shown()
    {
        ShopListUI_shelf(game);
        // Offer paths count from 1, so three offers would be Offer1 to Offer3.
        foreach (var place in Enumerable.Range(1, game.Server.The<Shelf>().offers.Count))
        {
            var path = $"{Pages}Shelf/Offers{Cards}{place}";
            var card = game.Find<ItemShopInfo>(path);
            var shown = (card.itemname.text, Number(card.goods.num));

            // Demands exactly one kind of item, with the name and count read before the sale.
            Assert.That(Buy(path), Is.EqualTo([shown]));
            Assert.That((card.contSell.IsActive, card.buyBtn.IsActive), Is.EqualTo((true, false)));
        }
        AssertBooksAgree();
    }

    [Test]
    public void Every_heap_of_diamonds_is_billed_and_delivered_as_shown()
    {
        ShopListUI_diamonds(game);
        foreach (var place in Enumerable.Range(1, DropConfig.Instance.GetDShopList().Length))
        {
            var (card, before) = (game.Find<DiamondShopInfo>($"{Pages}Diamonds{Cards}{place}"), Current.Hero.diamond);
            game.Tap(card.buyBtn.SceneObject);

            Assert.That(game.Settle().PayAtTheTill(), Does.Contain($"{Number(card.cash)}"));
            // A label without digits counts as 0, so a heap with no number in addNum must bring
            // just its main amount.
            Assert.That(Current.Hero.diamond - before, Is.EqualTo(Number(card.num) + Number(card.addNum)));
        }
    }

    [Test]
    public void Changing_the_shelf_costs_what_its_button_says_and_nothing_once_the_time_is_up()
    {
        ShopListUI_shelf(game);
        var (panel, paid) = (game.Find<ShopRdmUI>(Pages + "Shelf/ShelfChange"), new List<int>());
        // Thirteen changes reach past the ten that cost 10 diamonds. The three others are shared
        // between the free ones at the start and those at 20 at the end.
        for (var change = 0; change < 13; change++)
        {
            var (price, before) = (Number(panel.refreshPriceTxt), Current.Hero.diamond);
            game.Hit(Key.R);
            // Enter answers the question that comes before a paid change; a free change goes
            // through without it.
            if (price > 0) game.Hit(Key.Enter);
            paid.Add(before - Current.Hero.diamond);
            Assert.That(paid[^1], Is.EqualTo(price));
        }
        // Distinct keeps the order of first appearance, so this also proves that the price climbs
        // from 0 to 10 to 20.
        Assert.That(paid.Distinct(), Is.EqualTo([0, 10, 20]));
        Assert.That(paid.Count(price => price == 10), Is.EqualTo(10), "the free changes don't make it dearer");

        var diamonds = Current.Hero.diamond;
        game.Press("Offer1/BuyBtn").Pass(TimeSpan.FromHours(9));
        game.Step();
        game.Settle();
        // Nine hours later the first offer can be bought again, and the diamonds stand where they
        // did before the press: the renewal was free.
        Assert.That((game.Find($"{Pages}Shelf/Offers{Cards}1/BuyBtn").IsActive, Current.Hero.diamond), Is.EqualTo((true, diamonds)));
    }

    /// <summary>
    /// The question is opened after seven hours and answered two hours later, when the shelf has
    /// been renewed in between. The free changes are used up first, since a free change would ask
    /// no question. The late yes must neither take diamonds nor sell the new fifth offer.
    /// </summary>
    [TestCase("Offer5/BuyBtn")]
    [TestCase("ShelfChange/RefreshBtn")]
    public void Who_says_yes_after_the_shelf_has_changed_pays_for_nothing_else(string button)
    {
        ShopListUI_shelf(game);
        while (ShopMgr.Instance.GetFreeCount() > 0) game.Hit(Key.R);
        var diamonds = Current.Hero.diamond;
        game.Pass(TimeSpan.FromHours(7));
        game.Press(button);
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(TipsUI)));

        // The new offers are better ones.
        game.Server.The<StoryHero>().cleared = DungeonConfig.CheckPointsPerChapter * 3;
        game.Pass(TimeSpan.FromHours(2));
        game.Settle().Hit(Key.Enter);

        Assert.That((Current.Hero.diamond, game.Find($"{Pages}Shelf/Offers{Cards}5/BuyBtn").IsActive), Is.EqualTo((diamonds, true)));
    }

    /// <summary>
    /// sold is the number of the seven tries that deliver. Energy stops after 5, so tries 6 and 7
    /// must add nothing; gold delivers all 7 times. The amounts are read from the popup, so the
    /// same check holds for a player with 1 or 12 nights won.
    /// </summary>
    [TestCase("Energy", 5, 1)]
    [TestCase("Gold", 7, 1)]
    [TestCase("Gold", 7, 12)]
    public void Energy_and_gold_come_as_shown_and_only_energy_runs_out(string goods, int sold, int won)
    {
        game.AtHomeWith(won: won);
        UIMgr.Instance.CloseAllUI();
        game.Press($"Sums/{goods}/MoreBtn");
        for (var tries = 0; tries < 7; tries++)
        {
            // Read before Enter, because a purchase may change the price and amount shown for the
            // next one.
            var (price, amount) = (Number(Popup + "BuyBtn/Text"), tries < sold ? Number(Popup + "Amount") : 0);
            var (diamonds, had) = (Current.Hero.diamond, Number($"Sums/{goods}/Num"));
            game.Hit(Key.Enter);

            // Once energy has run out the amount is 0, and what is spent must still equal the
            // number on the button, which reads as 0 if it holds no digits.
            Assert.That((diamonds - Number(Popup + "Account/Num"), Number($"Sums/{goods}/Num") - had), Is.EqualTo((price, amount)));
        }
        AssertBooksAgree();
    }

    [Test]
    public void Many_parcels_hold_what_the_list_of_odds_says()
    {
        const int Parcels = 30_000;
        ProbabilityUI(game);
        var list = game.Find<ProbabilityUI>("ProbabilityUI");
        // Keyed by type and id together, so that a weapon and an item with the same id stay apart.
        // A label of "2.5%" becomes 0.025.
        var shown = Enumerable.Range(0, list.CellCount()).Select(index => list.CellAtIndex(null, index).GetComponent<ProbItemView>()!)
            .ToDictionary(cell => (cell.item.PItemType, cell.item.Id),
                cell => double.Parse(cell.num.text.TrimEnd('%'), CultureInfo.InvariantCulture) / 100);

        // A fixed seed makes the draws repeatable, so the statistical check below gives the same
        // result on each run.
        Dice.Seed(7);
        Books.Add(Slip, Parcels);
        // Asks the server directly, InARow parcels at a time, and skips the reveal screens. Items
        // and chips are counted under one type because the list of odds files them so.
        var drawn = Enumerable.Range(0, Parcels / DrawInfo.InARow)
            .Select(_ => game.Server.The<Parcels>().Open(new RpgCardRequest { Num = DrawInfo.InARow }))
            .SelectMany(answer => answer.ItemList.Concat(answer.ChipList).Select(item => (BagItemType.Item, item.Id))
                .Concat(answer.WeaponList.Select(weapon => (BagItemType.Weapon, weapon.Id)))
                .Concat(answer.EquipList.Select(garment => (BagItemType.Equip, garment.Id))))
            .CountBy(thing => thing).ToDictionary();

        Assert.That(shown.Values.Sum(), Is.EqualTo(1).Within(1e-6));
        // Holds both ways: nothing is drawn that the list leaves out, and nothing is listed that
        // never turns up. It also ensures that the lookup in the loop below finds its key.
        Assert.That(drawn.Keys, Is.EquivalentTo(shown.Keys));
        // The room for chance is four times the square root of the expected count. A chance of
        // 0.01 gives 300 expected and about 69 either way, so 231 to 369 pass.
        foreach (var (thing, chance) in shown)
            Assert.That(drawn[thing], Is.EqualTo(Parcels * chance).Within(4 * Math.Sqrt(Parcels * chance)), $"{thing}");
    }

    [Test]
    public void One_parcel_a_day_is_free_and_its_buttons_wait_for_the_show()
    {
        game.AtHomeWith(slips: 1).Hit(Key.P, Key.E);
        var (show, parcel) = (game.Find<ShopCardShowUI>("ShopCardShowUI"), game.Find<ParcelView>("One/Parcel"));
        Assert.That((show.closeBtn.IsActive, parcel.item.IsActive), Is.EqualTo((false, false)));

        game.Step(1.6f);
        // The one slip is still there after the first parcel, which proves that this one was free.
        Assert.That((parcel.item.IsActive, BagMgr.Instance.GetOwnedCount(Slip)), Is.EqualTo((true, 1)));

        // Opening another uses up that slip, so the button must then show 0 of 1.
        game.Press("ShopCardShowUI/AgainBtn").Hit(Key.Space, Key.Enter);
        Assert.That(game.Find<Text>(Pages + "Parcels/OneBtn/Slips/Num").text, Does.Contain(">0</color>/1"));
        AssertBooksAgree();
    }

    /// <summary>
    /// Uses up the day's free parcel and the energy purchases, then lets a day pass. The two cases
    /// differ in which window is opened first afterwards, as either must find its own allowance
    /// renewed without help from the other.
    /// </summary>
    [TestCase(true)]
    [TestCase(false)]
    public void Midnight_at_home_brings_the_free_parcel_and_energy_back(bool isShopFirst)
    {
        game.AtHomeWith().Hit(Key.P, Key.E, Key.Space, Key.Enter, Key.Digit4, Key.R, Key.R, Key.Escape).Press("Sums/Energy/MoreBtn");
        var firstPrice = Number(Popup + "BuyBtn/Text");
        // Five purchases are the day's limit for energy, after which the button goes dead.
        game.Hit(Key.E, Key.E, Key.E, Key.E, Key.E);
        Assert.That(game.Find<Button>(Popup + "BuyBtn").interactable, Is.False);

        game.Hit(Key.Escape).Pass(TimeSpan.FromDays(1));
        if (isShopFirst) AssertParcelIsFree();
        game.Press("Sums/Energy/MoreBtn");
        Assert.That((game.Find<Button>(Popup + "BuyBtn").interactable, Number(Popup + "BuyBtn/Text")), Is.EqualTo((true, firstPrice)));
        game.Hit(Key.Escape);
        if (!isShopFirst) AssertParcelIsFree();

        // AtHomeWith gave him no slips, so the reveal opens here because the parcel is free. The
        // last Escape leaves the shop, so that home can be used again.
        void AssertParcelIsFree()
        {
            game.Hit(Key.P, Key.E);
            Assert.That(IsRevealing);
            game.Hit(Key.Space, Key.Enter, Key.Escape);
        }
    }

    [Test]
    public void Missing_slips_are_bought_on_the_way_and_unasked_once_he_allows_it()
    {
        NewTipUI_no_slips(game);
        var (price, diamonds) = (Number("NewTipUI/ContentPanel/ItemCost/Needs"), Current.Hero.diamond);
        // Ticks the box but says no, then tries again: the tick must not have stuck, so the tip
        // has to ask once more.
        game.Press("NewTipUI/ContentPanel/Check").Hit(Key.Escape, Key.R);
        Assert.That((IsRevealing, Current.Hero.diamond), Is.EqualTo((false, diamonds)), "no takes the tick back");

        // Needs the tip that the last R opened. Now the tick is confirmed, and the five rounds
        // that follow buy without asking: 1 + 5 gives the six prices checked below.
        game.Press("NewTipUI/ContentPanel/Check").Hit(Key.Enter, Key.Space);
        for (var again = 0; again < 5; again++) game.Hit(Key.R, Key.Space);

        Assert.That((game.Find("ShopCardShowUI/Many").Children.Count, diamonds - Current.Hero.diamond), Is.EqualTo((10, 6 * price)));
        AssertBooksAgree();
    }

    [Test]
    public void The_notice_buys_the_slips_and_opens_the_parcels()
    {
        ShopCardNoticeUI(game);
        game.Press("ShopCardNoticeUI/ContentPanel/Check").Hit(Key.Enter);

        Assert.That((game.Find("ShopCardShowUI/Many").Children.Count, ShopMgr.BuysSlipsUnasked), Is.EqualTo((10, true)));
    }

    /// <summary>
    /// The purchase fails either because 100 diamonds are too few or because the line breaks.
    /// Afterwards a pack brings the tenth slip, 9 + 1, which is enough for a row. If the failed
    /// draw were still waiting it would start now, open the reveal and use up the slips.
    /// </summary>
    [TestCase(false)]
    [TestCase(true)]
    public void Slips_that_could_not_be_bought_leave_no_draw_waiting(bool isLineDead)
    {
        game.AtHomeWith(diamonds: isLineDead ? 2000 : 100, slips: 9).Hit(Key.P, Key.R);
        // The line is broken after the question has opened and before Enter sends the purchase.
        var line = isLineDead ? BreakLineAt(GameConst.RpgShopBuyRequest) : null;
        game.Hit(Key.Enter);
        line?.IsDead = false;
        if (isLineDead) game.Hit(Key.Enter);
        game.Hit(Key.Digit3).Press("Offer1/BuyBtn").Hit(Key.Enter).Settle();

        Assert.That((IsRevealing, BagMgr.Instance.GetOwnedCount(Slip)), Is.EqualTo((false, 10)));
    }

    [TestCase("Bottom/Supply", Key.Digit3, "Offer1/BuyBtn", 30)]
    [TestCase("Sums/Energy/MoreBtn", Key.Digit1, Popup + "BuyBtn", 20)]
    public void A_double_click_pays_once_however_quick_the_server_is(string screen, Key page, string button, int price)
    {
        game.AtHomeWith().Press(screen).Hit(page);
        var diamonds = Current.Hero.diamond;
        game.Tap(button);
        // At 0.15 seconds the answer is in, but the 0.55 seconds that Settle allows the button to
        // recover are not over, so the second click comes too early to count.
        game.WaitForServer().Step(0.15f);
        // In the shop a question opens before the second click.
        if (Sight.IsOpen(nameof(TipsUI))) game.Hit(Key.Enter, Key.Enter);
        else game.Press(button);

        Assert.That(diamonds - Current.Hero.diamond, Is.EqualTo(price));
    }

    [Test]
    public void Late_answers_are_booked_once_though_the_shop_is_closed()
    {
        ShopListUI(game);
        var diamonds = Current.Hero.diamond;
        // Asked twice before an answer can arrive, and then the shop is closed. The slips must end
        // at 3, where they began, so what was bought equals what was drawn, for 270 diamonds in
        // all.
        ShopMgr.Instance.BuySlipsAndDraw(DrawInfo.InARow);
        ShopMgr.Instance.BuySlipsAndDraw(DrawInfo.InARow);
        UIMgr.Instance.CloseAllUI();
        game.Settle();

        Assert.That((diamonds - Current.Hero.diamond, BagMgr.Instance.GetOwnedCount(Slip), IsRevealing), Is.EqualTo((270, 3, true)));
        AssertBooksAgree();
    }

    [Test]
    public void Diamonds_bought_while_he_lies_there_get_him_up()
    {
        // The first try to revive leads to the shop, where the missing diamonds are bought.
        // Closing the shop must not start the fight again; that takes the second press on
        // ReviveBtn.
        game.AtStoryHome(won: 1).InFight(1).Fall().Press("ReviveUI/ContentPanel/ReviveBtn").Press("Offer1/BuyBtn").PayAtTheTill();
        game.Hit(Key.Escape);
        Assert.That(Time.Scale, Is.Zero, "the fight waits for his answer");

        game.Press("ReviveUI/ContentPanel/ReviveBtn");
        Assert.That((Current.Hero.isDead, UIMgr.Instance.GetOpenUICount(), Time.Scale), Is.EqualTo((false, 0, 1f)));
    }

    [Test]
    public void Cards_and_offers_are_reached_from_home()
    {
        game.AtHomeWith().Hit(Key.G, Key.Digit3, Key.Z).PayAtTheTill();
        // Taken after the payment, so that the sum given at purchase stays out of the daily one.
        var diamonds = Current.Hero.diamond;
        game.Hit(Key.Z, Key.Z);
        Assert.That(Current.Hero.diamond - diamonds,
            Is.EqualTo(CardConfig.Instance.GetCardInfoById(1).diamond), "the card pays once a day");

        foreach (var page in new[] { Key.Digit1, Key.Digit2 })
        {
            // Adds up items, gold and diamonds because the gain may be of different kinds; the
            // test asks just that the total rises.
            var before = Books.items.Values.Sum() + Current.Hero.coin + Current.Hero.diamond;
            game.Hit(page, page == Key.Digit1 ? Key.Enter : Key.Z).PutGainsAway();
            Assert.That(Books.items.Values.Sum() + Current.Hero.coin + Current.Hero.diamond, Is.GreaterThan(before));
        }
        AssertBooksAgree();
    }

    [Test]
    public void The_bot_opens_what_is_free_and_buys_energy_while_it_can()
    {
        var bot = new Bot(game.AtHomeWith(diamonds: 30, slips: 2));

        // Two slips and the free parcel make 3; the second call finds nothing left to open.
        Assert.That((bot.OpenFreeParcels(), bot.OpenFreeParcels()), Is.EqualTo((3, 0)));
        // Energy costs 20 at first, so 30 diamonds pay for one purchase and the 10 left are too
        // few for another.
        Assert.That((bot.BuyEnergy(), bot.BuyEnergy(), UIMgr.Instance.GetOpenUICount()), Is.EqualTo((true, false, 0)));
    }

    [Test]
    public void The_bot_empties_the_shelf()
    {
        new Bot(game.AtHomeWith()).BuyFromShelf(_ => true);

        Assert.That(game.Server.The<Shelf>().offers.Select(offer => offer.Count), Is.All.Zero);
    }

    /// <summary>
    /// Strips the colour tags first, as their digits would be taken for the number, then reads the
    /// first run of digits. "&lt;color=#ff0000&gt;12&lt;/color&gt;/20" gives 12, and a label
    /// without digits gives 0.
    /// </summary>
    private static int Number(Text label) =>
        Regex.Match(Regex.Replace(label.text, "<.*?>", ""), @"\d+") is { Success: true } digits ? int.Parse(digits.Value) : 0;

    private int Number(string label) => Number(game.Find<Text>(label));

    /// <summary>
    /// Puts a line in place of the present one that fails at the given command. The two errors are
    /// announced to LogWatch before the request that causes them is sent.
    /// </summary>
    private BadLine BreakLineAt(short command)
    {
        var line = new BadLine(game.Server, command, afterItIsDone: false);
        Web.ConnectTo(line);
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        return line;
    }

    /// <summary>Buys a card, and checks that the player pays the price on it.</summary>
    /// <returns>What came into the bag.</returns>
    private List<(string Name, int Count)> Buy(string path)
    {
        // ToDictionary makes a copy, so the purchase can't change the earlier counts that it is
        // compared with.
        var (card, had, gold, diamonds) =
            (game.Find<ItemShopInfo>(path), Books.items.ToDictionary(), Current.Hero.coin, Current.Hero.diamond);
        // A pair of gold and diamonds, in which the currency not shown on the card must stay
        // untouched. A card of 50 gold gives (50, 0).
        var price = card.priceIcon.picture == ItemArt.At(ItemArt.Gold) ? (Number(card.price), 0) : (0, Number(card.price));
        game.Press(path + "/BuyBtn");
        if (price.Item2 > 0) game.Hit(Key.Enter);

        Assert.That((gold - Current.Hero.coin, diamonds - Current.Hero.diamond), Is.EqualTo(price), path);
        // An item new to the bag counts from 0, and items whose count stayed the same are left
        // out.
        return [.. Books.items
            .Select(item => (StoryItem.Of(item.Key, BagItemType.Item).Name, Count: item.Value - had.GetValueOrDefault(item.Key)))
            .Where(gain => gain.Count != 0)];
    }

    /// <summary>
    /// Compares ids and counts both ways, so a thing missing on either side fails. Items and chips
    /// are joined first because the server keeps them in one book.
    /// </summary>
    private void AssertBooksAgree()
    {
        var (bag, purse) = (BagMgr.Instance, game.Server.The<Purse>());
        var items = bag.Listed(BagItemType.Item).Concat(bag.Listed(BagItemType.Chip));
        Assert.That(items.ToDictionary(one => one.id, one => bag.GetOwnedCount(one.id)), Is.EquivalentTo(Books.items));
        Assert.That(bag.Listed(BagItemType.Weapon).Select(one => one.id), Is.EquivalentTo(Books.weapons.Keys));
        Assert.That(bag.Listed(BagItemType.Equip).Select(one => one.id), Is.EquivalentTo(Books.clothes.Keys));
        Assert.That((Current.Hero.coin, Current.Hero.diamond), Is.EqualTo((purse.gold, purse[MoneyKind.Diamonds])));
    }
}
