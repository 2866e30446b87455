using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Commerce;

public sealed class ActivityTests : OfferTest
{
    private const string Panel = "OldActivityListUI/ContentPanel/";

    private static int Diamonds => Current.Account.diamond;

    [Test]
    public void The_first_purchase_brings_its_goods_and_a_hero_and_then_leaves_the_screen()
    {
        OfferScreens.OldActivityListUI(game);
        var (before, price) = (Owned(), TextOf(Panel + "First/Price"));
        game.Hit(Key.Enter);
        Pay(price);
        game.Hit(Key.Enter).PutGainsAway();
        var shown = ShownIn(game.Find(Panel + "First"));

        game.CloseAndContinue().EnterSafeHouse().Hit(Key.N);
        Assert.That(GainedSince(before), Is.EquivalentTo(shown).And.Count.EqualTo(4));
        Assert.That(Heroes.IsUnlocked(GlobalConfig.CHARACTER_REDGIRL));
        Assert.That(SceneObject.FindActive(Panel + "Tabs/First"), Is.Null);
    }

    [Test]
    public void The_locked_hero_leads_to_the_present_that_brings_her()
    {
        Items.BagScreens.ChangeRoleUI_locked(game);
        game.Settle().Hit(Key.Enter, Key.Enter).PayAtTheTill();
        game.Hit(Key.Enter).PutGainsAway().Hit(Key.Escape, Key.Enter);

        Assert.That(Current.Run.playerCharacterType, Is.EqualTo(GlobalConfig.CHARACTER_REDGIRL));
    }

    [Test]
    public void The_bot_takes_what_is_free()
    {
        var bot = new Bot(game.NewRun().AtHomeWithAdverts());
        bot.TakeWhatIsFree();
        Assert.That(Diamonds, Is.EqualTo(10));
    }

    [Test]
    public void Each_bag_gives_what_it_shows_once_a_day_all_week()
    {
        OfferScreens.OldActivityListUI_daily(game);
        for (var day = 0; day < 7; day++)
        {
            foreach (var (bag, key) in new[] { (1, Key.Z), (2, Key.X), (3, Key.C) })
            {
                var (before, shown) = (Owned(), ShownIn(game.Find($"{Panel}Daily/{bag}")));
                if (bag > 1)
                {
                    var price = TextOf($"{Panel}Daily/{bag}/Btn/Text");
                    game.Hit(key);
                    Pay(price);
                }
                game.Hit(key).PutGainsAway().Hit(key);
                Assert.That(GainedSince(before), Is.EquivalentTo(shown).And.Count.EqualTo(3), $"Bag {bag} on day {day}");
                Assert.That(TextOf($"{Panel}Daily/{bag}/Btn/Text"), Is.EqualTo("Collected"));
            }
            game.Pass(TimeSpan.FromDays(1));
            game.Hit(Key.Escape, Key.N, Key.Digit2);
        }
    }

    [Test]
    public void A_bag_that_is_looked_at_over_midnight_shows_the_new_day()
    {
        OfferScreens.OldActivityListUI_daily(game);
        game.Hit(Key.Z).PutGainsAway();
        var yesterday = ShownIn(game.Find(Panel + "Daily/1"));
        game.Pass(TimeSpan.FromDays(1));
        var shown = ShownIn(game.Settle().Find(Panel + "Daily/1"));
        var before = Owned();
        game.Hit(Key.Z).PutGainsAway();

        Assert.That(shown, Is.Not.EquivalentTo(yesterday));
        Assert.That(GainedSince(before), Is.EquivalentTo(shown));
    }

    [TestCase(1, Key.Z, AdventureVIPMgr.ZCard)]
    [TestCase(2, Key.X, AdventureVIPMgr.WCard)]
    public void A_ticket_pays_at_once_and_once_a_day_until_it_runs_out(int place, Key key, int card)
    {
        game.NewRun().EnterSafeHouse().Hit(Key.N, Key.Digit3);
        var (row, before, label) = (CardConfig.Instance.GetCardInfoById(card), Diamonds, $"{Panel}Tickets/{place}/Btn/Text");
        var price = TextOf(label);
        Assert.That(ShownIn(game.Find($"{Panel}Tickets/{place}")).Values, Is.EqualTo(new[] { row.F_diamond, row.diamond }));
        game.Hit(key);
        Pay(price);
        game.Hit(key, key);
        Assert.That(Diamonds - before, Is.EqualTo(row.F_diamond + row.diamond));
        Assert.That(AdventureVIPMgr.Instance.GetSpeedMultipleByVIPType(), Is.GreaterThan(1));
        Assert.That(SkillDataMgr.Instance.GetSkillServerLvByID(SkillIds.LamplightersEyes),
            Is.EqualTo(card == AdventureVIPMgr.WCard ? 1 : 0), "Only the dearer ticket brings the skill");

        game.Pass(TimeSpan.FromDays(1));
        game.Hit(Key.Escape, Key.N, Key.Digit3, key, key).CloseAndContinue();
        Assert.That(Diamonds - before, Is.EqualTo(row.F_diamond + 2 * row.diamond));

        game.Pass(TimeSpan.FromDays(row.time - 1));
        game.EnterSafeHouse().Hit(Key.N, Key.Digit3);
        Assert.That((TextOf(label), AdventureVIPMgr.Instance.GetSpeedMultipleByVIPType()), Is.EqualTo((price, 1f)));
    }

    [Test]
    public void A_ticket_that_has_paid_today_says_so()
    {
        OfferScreens.OldActivityListUI_ticket_collected(game);

        var why = ErrorCodeConfig.Instance.GetErrorCodeInfoById((int)ServerError.CollectedToday)!.errStr;
        Assert.That(SceneObject.FindAll<Text>().Where(text => text.IsActive).Select(text => text.text), Does.Contain(why));
    }

    [Test]
    public void The_ladder_follows_the_payments_and_every_step_gives_what_it_shows()
    {
        OfferScreens.OldActivityListUI_tickets(game);
        var steps = game.Hit(Key.Digit4).Find(Panel + "Ladder/List/Viewport/Content");
        Assert.That(steps.Children[^1].GetComponent<InvestCellItem>()!.progressText.text, Is.EqualTo("68/328"));

        while (OldActivityMgr.Instance.TotalPay < 328)
        {
            OldActivityMgr.Instance.Buy(ShopIds.SevenLeagueBoots);
            game.PayAtTheTill();
        }
        for (var step = 0; step < ActivityConfig.Instance.OldInvest.Length; step++)
        {
            var (before, shown) = (Owned(), ShownIn(steps.Children[step]));
            game.Tap(steps.Children[step].Find("Btn")!);
            game.PutGainsAway();
            Assert.That(GainedSince(before), Is.EquivalentTo(shown).And.Not.Empty, $"Step {step + 1}");
        }
        Assert.That(OldActivityMgr.Instance.HasReady(ActivityType.Invest), Is.False);
    }

    [Test]
    public void The_same_screen_serves_the_story_mode()
    {
        OfferScreens.ActivityListUI(game);
        var (gift, gold) = (ActivityConfig.Instance.GetFirstRechargeInfo()!, Current.Hero.coin);
        game.Hit(Key.Digit3, Key.Z).PayAtTheTill();
        var diamonds = Diamonds;
        game.Hit(Key.Z, Key.Digit1, Key.Enter).PutGainsAway();

        Assert.That(Diamonds - diamonds, Is.EqualTo(gift.diamond + CardConfig.Instance.GetCardInfoById(1).diamond));
        Assert.That(Current.Hero.coin - gold, Is.EqualTo(gift.gold));
        Assert.That(BagMgr.Instance.GetWeaponInfoById(gift.award[0].id), Is.Not.Null);
    }
}
