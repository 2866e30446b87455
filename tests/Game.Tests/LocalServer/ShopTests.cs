using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class ShopTests : LoggedIn
{
    /// <summary>The step after <see cref="ServerDataMgr.AskForPack"/>.</summary>
    private const int PackIsHandedOut = 2;

    [Test]
    public void What_was_paid_for_is_delivered_once_however_often_the_game_asks()
    {
        var order = Order(ShopIds.SixtyDiamonds);
        var unpaid = Check(order);
        line.World.ConfirmPayment(order);
        var paid = Check(order);
        var again = Check(order);

        Assert.That((unpaid.Status, paid.Status, again.Status), Is.EqualTo((0, 1, 1)));
        Assert.That((paid.AllCash, again.AllCash), Is.EqualTo((60, 60)));
    }

    [Test]
    public void A_game_that_ended_between_paying_and_asking_loses_nothing()
    {
        line.World.ConfirmPayment(Order(ShopIds.SixtyDiamonds));

        line.Restart();

        Assert.That(line.LogIn().Cash, Is.EqualTo(60));
    }

    [Test]
    public void A_pack_is_kept_until_the_game_has_handed_it_out()
    {
        line.World.ConfirmPayment(Order(ShopIds.BuildersPack));
        line.Restart();
        line.LogIn();

        var waiting = HandOut(ServerDataMgr.AskForPack);
        var stillWaiting = HandOut(ServerDataMgr.AskForPack);
        HandOut(PackIsHandedOut);
        var cement = line.Ask<RpgGetPrestigeItemResponse>(
            GameConst.RpgGetPrestigeItem, new RpgGetPrestigeItem()).Info.Single(item => item.Id == Goods.Cement);

        var afterwards = HandOut(ServerDataMgr.AskForPack);

        Assert.That((waiting, stillWaiting, afterwards), Is.EqualTo((ShopIds.BuildersPack, ShopIds.BuildersPack, "")));
        Assert.That(cement.Count, Is.EqualTo(8));
    }

    [Test]
    public void A_ticket_pays_once_a_day_until_it_runs_out()
    {
        using var clock = new TestClock();
        var order = Order(ShopIds.WalkingShoes);
        line.World.ConfirmPayment(order);
        Check(order);

        var first = Claim();
        var second = Claim();
        clock.Pass(TimeSpan.FromDays(1));
        var nextDay = Claim();
        clock.Pass(TimeSpan.FromDays(CardConfig.Instance.GetCardInfoById(AdventureVIPMgr.ZCard).time));
        var tooLate = Claim();

        Assert.That((first.Cash, nextDay.Cash), Is.EqualTo((20, 20)));
        Assert.That(
            (second.ErrorCode, tooLate.ErrorCode), Is.EqualTo(((int)ServerError.CollectedToday, (int)ServerError.NothingToCollect)));
    }

    /// <summary>How the clock jumps from one start of the game to the next, and how many days the month's ticket then has left.</summary>
    private static IEnumerable<TestCaseData> Clocks()
    {
        yield return Case("A day behind for one start", sold: 0, (-1, 30), (1, 30), (1, 29));
        yield return Case("20 days behind for one start", sold: 0, (-20, 30), (20, 30), (1, 29));
        yield return Case("400 days behind for one start", sold: 0, (-400, 30), (400, 30), (1, 29));
        yield return Case("Behind for one start in the middle of its time", sold: 0, (10, 20), (-400, 20), (400, 20), (20, 0));
        yield return Case("Further behind at the second start", sold: 0, (-20, 30), (-380, 30), (400, 30));
        yield return Case("Put right, and behind again", sold: 0, (-400, 30), (400, 30), (-20, 30), (20, 30));
        yield return Case("Behind over midnight", sold: 0, (-400, 30), (1, 29), (399, 30));
        yield return Case("Ahead for one start", sold: 0, (400, 0), (-400, 30));
        yield return Case("Ahead for one start, then behind", sold: 0, (400, 0), (-420, 0), (20, 30));
        yield return Case("Run out for good", sold: 0, (29, 1), (1, 0), (-400, 0), (400, 0));
        yield return Case("Sold while the clock was 300 days ahead", sold: 300, (-300, 30), (29, 1), (1, 0), (270, 0), (1, 0));
        yield return Case("Sold while the clock was 5 days ahead", sold: 5, (-5, 30), (1, 29), (1, 28), (1, 27), (1, 26), (1, 25), (25, 0));
        yield return Case("Sold ahead, and once behind after that", sold: 300, (-300, 30), (-20, 30), (20, 30), (30, 0));

        static TestCaseData Case(string name, int sold, params (int Jump, int Left)[] starts) =>
            new TestCaseData(sold, starts).SetName(name);
    }

    [TestCaseSource(nameof(Clocks))]
    public void A_ticket_lasts_its_days_whatever_the_clock_does(int sold, (int Jump, int Left)[] starts)
    {
        using var clock = new TestClock();
        clock.Pass(TimeSpan.FromDays(sold));
        line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);

        var left = starts.Select(start =>
        {
            clock.Pass(TimeSpan.FromDays(start.Jump));
            line.Restart();
            line.LogIn();
            return DaysLeft;
        });

        Assert.That(left, Is.EqualTo(starts.Select(start => start.Left)));
    }

    [Test]
    public void A_ticket_that_is_renewed_while_the_clock_is_behind_gets_all_its_days()
    {
        using var clock = new TestClock();
        line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
        clock.Pass(TimeSpan.FromDays(-400));
        line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
        var behind = DaysLeft;
        clock.Pass(TimeSpan.FromDays(400));

        Assert.That((behind, DaysLeft), Is.EqualTo((60, 60)));
    }

    [TestCase("""{ "until": "2026-03-12T00:00:00" }""", TestName = "A ticket of a save from before the day of sale was noted")]
    [TestCase("""{ "soldOn": "2026-02-10T00:00:00", "until": "2026-03-12T00:00:00" }""", TestName = "A ticket of an older save")]
    public void A_ticket_of_an_older_save_keeps_its_days(string ticket)
    {
        using var clock = new TestClock();
        line.Restart($$"""{ "Tickets": { "held": { "{{MYCardMgr.MonthCard}}": {{ticket}} } } }""");
        line.LogIn();
        var before = DaysLeft;

        clock.Pass(TimeSpan.FromDays(-400));
        _ = DaysLeft;
        clock.Pass(TimeSpan.FromDays(401));

        Assert.That((before, DaysLeft), Is.EqualTo((10, 9)));
    }

    [Test]
    public void The_shelf_changes_in_time_even_if_the_clock_was_put_back()
    {
        using var clock = new TestClock();
        var wait = Shelf().TimeMark;

        clock.Pass(TimeSpan.FromDays(-300));

        Assert.That(Shelf().TimeMark, Is.EqualTo(wait));
    }

    private int DaysLeft =>
        line.Ask<RpgGetMYCardTimeResponse>(GameConst.RpgGetMYCardTimeRequest, new RpgGetMYCardTimeRequest()).MCardEnd;

    private RpgShopResponse Shelf() => line.Ask<RpgShopResponse>(
        GameConst.RpgShopRequest, new RpgShopRequest { ShopId = ShopMgr.OddShelf, Flag = 1 });

    private string Order(string offer) =>
        line.Ask<GamePayDataResponse>(GameConst.GamePayDataRequest, new GamePayDataRequest { ProductId = offer }).OrderId;

    private string HandOut(int step) =>
        line.Ask<ShopOrderResponse>(GameConst.ShopOrderRequest, new ShopOrderRequest { Oper = step }).Productid;

    private GamePayStatusResponse Check(string order) =>
        line.Ask<GamePayStatusResponse>(GameConst.GamePayStatusRequest, new GamePayStatusRequest { OrderId = order });

    private OldGetCardGiftResponse Claim() =>
        line.Ask<OldGetCardGiftResponse>(GameConst.OldGetCardGiftRequest, new OldGetCardGiftRequest { Id = AdventureVIPMgr.ZCard });
}
