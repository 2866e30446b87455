using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Net;

public sealed class ChannelTests
{
    private TestGame game;
    private LocalHost store;

    [SetUp]
    public void Open()
    {
        TestTables.Load();
        game = new TestGame();
        store = Connection.Open();
    }

    [TearDown]
    public void Close() => game.Dispose();

    [Test]
    public void The_account_is_known_before_the_game_hears_of_the_login()
    {
        var token = "";
        GameSDK.Instance.Login(_ => token = SDKDataMgr.Instance.Token);
        Assert.That(token, Is.Empty, "it takes a frame");

        game.Step();
        Assert.That(token, Is.Not.Empty);
    }

    [Test]
    public void One_advert_brings_one_reward()
    {
        Action? watch = null;
        var rewards = 0;
        store.AdvertAsked += seen => watch = seen;

        GameSDK.Instance.ShowAd(() => rewards++);
        watch!();
        watch!();
        game.Step();

        Assert.That(rewards, Is.EqualTo(1));
    }

    [TestCase(1, ExpectedResult = "0.01")]
    [TestCase(600, ExpectedResult = "6.00")]
    [TestCase(64800, ExpectedResult = "648.00")]
    public string A_bill_shows_its_price(int fee)
    {
        var shown = "";
        store.PaymentAsked += (_, price, _) => shown = price;

        GameSDK.Instance.Pay(Json.Write(new PayData { payFee = fee }), _ => Assert.Fail("nobody has agreed"));
        game.Step();

        return shown;
    }

    [Test]
    public void Whoever_agrees_to_pay_is_told_of_the_order_with_all_its_signs()
    {
        var paid = "";
        store.PaymentAsked += (_, _, agree) => agree();

        GameSDK.Instance.Pay(Json.Write(new PayData { orderID = "a#b" }), order => paid = order);
        game.Step();

        Assert.That(paid, Is.EqualTo("a#b"));
    }
}
