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

    [Test]
    public void A_ticket_lasts_no_longer_because_the_clock_was_ahead_when_it_was_sold()
    {
        using var clock = new TestClock();
        clock.Pass(TimeSpan.FromDays(300));
        line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
        clock.Pass(TimeSpan.FromDays(-300));

        var ticket = line.Ask<RpgGetMYCardTimeResponse>(GameConst.RpgGetMYCardTimeRequest, new RpgGetMYCardTimeRequest());

        Assert.That(ticket.MCardEnd, Is.EqualTo(CardConfig.Instance.GetCardInfoById(MYCardMgr.MonthCard).time));
    }

    [Test]
    public void The_shelf_changes_in_time_even_if_the_clock_was_put_back()
    {
        using var clock = new TestClock();
        var wait = Shelf().TimeMark;

        clock.Pass(TimeSpan.FromDays(-300));

        Assert.That(Shelf().TimeMark, Is.EqualTo(wait));
    }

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
