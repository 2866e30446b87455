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

    [Test]
    public void A_ticket_that_is_delivered_late_begins_late()
    {
        line.World.ConfirmPayment(Order(ShopIds.WalkingShoes));

        clock.Pass(TimeSpan.FromDays(40));
        line.Restart();
        line.LogIn();

        var passes = line.Ask<OldGetCardTimeResponse>(GameConst.OldGetCardTimeRequest, new OldGetCardTimeRequest());
        Assert.That(passes.ZCardEnd, Is.EqualTo(30));
    }

    [Test]
    public void A_ticket_that_is_renewed_while_the_clock_is_behind_keeps_the_days_of_both()
    {
        line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
        clock.Pass(TimeSpan.FromDays(-400));
        line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
        var dayAfter = DaysLeft;
        clock.Pass(TimeSpan.FromDays(400));

        Assert.That((dayAfter, DaysLeft), Is.EqualTo((59, 59)));
    }

    [TestCase("""{ "until": "2026-03-12T00:00:00" }""", TestName = "A ticket of a save from before the day of sale was noted")]
    [TestCase("""{ "soldOn": "2026-02-10T00:00:00", "until": "2026-03-12T00:00:00" }""", TestName = "A ticket of an older save")]
    [TestCase("""{ "soldOn": "2026-02-10T00:00:00", "until": "2026-03-12T00:00:00", "beginning": { "counts": {} } }""",
        TestName = "A ticket of a save that counted its time in another way")]
    public void A_ticket_of_an_older_save_keeps_its_days(string ticket)
    {
        line.Restart($$"""{ "Tickets": { "held": { "{{MYCardMgr.MonthCard}}": {{ticket}} } } }""");
        line.LogIn();
        var before = DaysLeft;

        clock.Pass(TimeSpan.FromDays(-400));
        // The server has to notice the wrong date.
        _ = DaysLeft;
        clock.Pass(TimeSpan.FromDays(401));

        Assert.That((before, DaysLeft), Is.EqualTo((10, 9)));
    }

    [Test]
    public void The_shelf_changes_in_time_even_if_the_clock_was_put_back()
    {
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
