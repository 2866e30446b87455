using KeepTheLamp.Tests.Net;

namespace KeepTheLamp.Tests.Commerce;

/// <summary>The connection breaks while the free bag of the day is collected: before the request reaches the server, or after.</summary>
[TestFixture(false)]
[TestFixture(true)]
public sealed class LostPresentTests(bool serverAgreed) : OfferTest
{
    private const int FreeBag = 1;

    private int Bags => serverAgreed ? 1 : 0;

    [Test]
    public void In_the_survival_game()
    {
        OfferScreens.OldActivityListUI_daily(game);
        var (before, shown) = (Owned(), ShownIn(game.Find("OldActivityListUI/ContentPanel/Daily/1")));

        Collect(OldActivityMgr.Instance, GameConst.OldGetActivityGiftRequest);

        Assert.That(GainedSince(before), serverAgreed ? Is.EquivalentTo(shown) : Is.Empty);
    }

    [Test]
    public void Its_money_comes_in_any_case_and_brings_back_nothing_that_was_spent_meanwhile()
    {
        OfferScreens.OldActivityListUI_daily(game);
        game.Owning(diamonds: 20);
        var (before, expected) = (Owned(), ShownIn(game.Find("OldActivityListUI/ContentPanel/Daily/1")));
        expected["Diamonds"] -= 3;

        var line = Break(GameConst.RpgMoneyChangeRequest);
        OldActivityMgr.Instance.OnGetGiftRequest(ActivityType.DailyGiftPack, FreeBag);
        game.WaitForServer().Step(0.5f);
        line.IsDead = false;
        ServerDataMgr.Instance.PayDiamonds(ServerDataMgr.ForTheWayHome, price: 3, () => { });
        Mend(line);

        Assert.That(GainedSince(before), Is.EquivalentTo(expected));
    }

    [Test]
    public void In_the_story_mode()
    {
        OfferScreens.ActivityListUI(game);
        var row = ActivityConfig.Instance.GetDailyGiftInfoById(FreeBag)!;
        var item = row.award[(int)Clock.LocalNow.DayOfWeek];
        var (diamonds, owned) = (Current.Account.diamond, BagMgr.Instance.GetOwnedCount(item.id));

        Collect(ActivityMgr.Instance, GameConst.RpgGetActivityGiftRequest);

        Assert.That(Current.Account.diamond - diamonds, Is.EqualTo(Bags * row.diamond));
        Assert.That(BagMgr.Instance.GetOwnedCount(item.id) - owned, Is.EqualTo(Bags * item.count));
    }

    [Test]
    public void One_that_was_collected_just_before_the_line_broke_does_not_come_twice()
    {
        OfferScreens.OldActivityListUI_daily(game);
        var (before, shown) = (Owned(), ShownIn(game.Find("OldActivityListUI/ContentPanel/Daily/1")));
        var line = Break(GameConst.OldActivityStateRequest);
        OldActivityMgr.Instance.OnGetGiftRequest(ActivityType.DailyGiftPack, FreeBag);
        game.WaitForServer().Step(0.5f);

        OldActivityMgr.Instance.OnGetGiftRequest(ActivityType.DailyGiftPack, FreeBag);
        Mend(line);

        Assert.That(GainedSince(before), Is.EquivalentTo(shown));
    }

    private BadLine Break(short command)
    {
        var line = new BadLine(game.Server, command, serverAgreed);
        Web.ConnectTo(line);
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        return line;
    }

    private void Mend(BadLine line)
    {
        game.WaitForServer().Step(0.5f);
        line.IsDead = false;
        game.Press(Key.Enter);
        game.WaitForServer();
    }

    private void Collect(Activities presents, short command)
    {
        var line = Break(command);
        presents.OnGetGiftRequest(ActivityType.DailyGiftPack, FreeBag);
        Mend(line);
        Assert.That(presents.IsTaken(ActivityType.DailyGiftPack, FreeBag), Is.EqualTo(serverAgreed));
    }
}
