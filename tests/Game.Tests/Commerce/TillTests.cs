/*
 * Follows an order of diamonds through payment, doubt, broken lines and restarts, and checks that
 * it is delivered once or not at all. Order sets the balance and opens the till before each test,
 * Till finds the open dialog, and ClaimPayment reports a payment the server hasn't seen. Gained
 * measures against the balance set in Order.
 */
using KeepTheLamp.Tests.Net;

namespace KeepTheLamp.Tests.Commerce;

/// <summary>What the till does with an order. Each test begins with sixty diamonds ordered and the till open.</summary>
public sealed class TillTests : LoggedInTest
{
    private const int Bought = 60;

    private int before;

    private int Gained => Current.Account.diamond - before;

    [SetUp]
    public void Order()
    {
        // Sets the starting balance and remembers it in one go: 67 diamonds later mean a gain of
        // 60.
        game.NewRun().Owning(diamonds: before = 7);
        OrderDiamonds();
    }

    [Test]
    public void What_is_put_back_costs_nothing_and_leaves_the_till_free()
    {
        game.Hit(Key.Escape);
        Assert.That(Gained, Is.Zero);

        // A second order goes through just if the one put back no longer holds the till.
        OrderDiamonds();
        game.Hit(Key.Enter).Restart();
        Assert.That(Gained, Is.EqualTo(Bought));
    }

    [Test]
    public void A_payment_that_the_server_never_sees_gives_nothing()
    {
        ClaimPayment();
        // Asking again can't help, as the server knows of no payment, so the dialog must still be
        // there.
        game.Hit(Key.Enter);
        game.Find("PayManualRefreshDialog");
        game.Hit(Key.Escape).Restart();

        Assert.That(Gained, Is.Zero);
    }

    [Test]
    public void A_dead_line_blocks_nothing_and_loses_nothing()
    {
        LogWatch.Expect("response in error");
        LogWatch.Expect("OnError");
        var line = new MadeUpServer();
        // Paid before the line is swapped, so the payment itself is made and just the questions
        // about it fail.
        Till.OnClickPayBtn();
        Web.ConnectTo(line);
        // Each status request is cut off, and the next must follow by itself. After the second the
        // player is asked.
        for (var asked = 1; asked <= 2; asked++)
        {
            game.WaitUntil(
                () => line.Received.Count(frame => GameRequestFrame.Parse(frame).CommandId == GameConst.GamePayStatusRequest) == asked);
            while (line.IsAsked) line.HangUp();
        }
        game.WaitUntil(() => QBDialogManger.Instance.CheckDialogIsOpen(DialogConfig.PayManualRefreshDialog));
        while (line.IsAsked) line.HangUp();
        game.Restart();

        Assert.That(Gained, Is.EqualTo(Bought));
    }

    [Test]
    public void A_late_payment_that_is_answered_three_times_is_delivered_once()
    {
        // Puts back the order from the set-up, so that the next one can count its deliveries.
        game.Hit(Key.Escape);
        var deliveries = 0;
        GamePurchaseFacade.instance.BuyShopItemWithCash(ShopIds.SixtyDiamonds, _ => deliveries++);
        game.Settle();
        ClaimPayment();

        Till.OnClickPayBtn();
        game.Find<PayManualRefreshDialog>("Wrap_PayManualRefreshDialog/PayManualRefreshDialog").OnClickRefreshBtn();
        game.Settle();
        // The third answer to the same order, after the pay button and the refresh.
        GameSDK.Instance.SDKCallback("PAY_SUCCESS#again");
        game.Settle();

        Assert.That((deliveries, QBDialogManger.Instance.GetOpenUICount()), Is.EqualTo((1, 0)));
    }

    [Test]
    public void A_payment_that_comes_through_after_all_ends_the_question()
    {
        ClaimPayment();
        Till.OnClickPayBtn();
        game.Settle();

        Assert.That((Gained, QBDialogManger.Instance.GetOpenUICount()), Is.EqualTo((Bought, 0)));
    }

    /// <summary>
    /// Six moments and two ways of ending give twelve cases, so the game stops at different points
    /// between payment and delivery.
    /// </summary>
    [Test]
    public void What_was_paid_when_the_game_ended_is_there_at_the_next_start(
        [Values(0, 2, 6, 7, 8, 9)] int framesLater, [Values] bool isCrash)
    {
        Till.OnClickPayBtn();
        for (var frame = 0; frame < framesLater; frame++) game.Step();
        if (isCrash) game.RestartAfterCrash();
        else game.Restart();

        Assert.That(Gained, Is.EqualTo(Bought));
    }

    private StoreDialog Till => game.Find<StoreDialog>("Wrap_StoreDialog/StoreDialog");

    private void OrderDiamonds()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.SHOP_DIALOG_BUY_DIAMOND, ShopIds.SixtyDiamonds);
        game.Settle();
    }

    /// <summary>The store says that the order is paid before the server knows.</summary>
    private void ClaimPayment()
    {
        GameSDK.Instance.SDKCallback("PAY_SUCCESS#early");
        game.WaitFor("PayManualRefreshDialog");
        game.Settle();
    }
}
