/*
 * Plays through the login, adverts and payment of GameSDK and their windows. Open loads the
 * tables, sets English and opens the connection before a test runs. The test then hands GameSDK a
 * callback, moves the clock with game.Step and taps buttons by their path. What the callback
 * stored, or an Assert.Fail inside it, shows whether the game was told.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Net;

public sealed class ChannelTests : PlayedTest
{
    [SetUp]
    public void Open()
    {
        TestTables.Load();
        TestTables.SpeakEnglish();
        Connection.Open();
    }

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
    public void An_advert_seen_to_the_end_brings_one_reward()
    {
        var rewards = 0;
        GameSDK.Instance.ShowAd(() => rewards++);
        game.Step(1);
        game.Tap("AdvertDialog/CollectBtn");
        Assert.That(rewards, Is.Zero, "it isn't over yet");

        // With the second above this makes six. The early tap must neither pay nor close the
        // window, or the next tap would find no button.
        game.Step(5);
        game.Tap("AdvertDialog/CollectBtn");
        game.Step();
        Assert.That(rewards, Is.EqualTo(1));
    }

    [Test]
    public void An_advert_closed_early_brings_nothing()
    {
        GameSDK.Instance.ShowAd(() => Assert.Fail("it was closed"));
        game.Step(1);
        game.Tap("AdvertDialog/SkipBtn");
        game.Step(6);
    }

    /// <summary>
    /// The fee counts hundredths and keeps two decimals, so 1 becomes 0.01 and 64800 becomes
    /// 648.00.
    /// </summary>
    [TestCase(1, "0.01")]
    [TestCase(600, "6.00")]
    [TestCase(64800, "648.00")]
    public void The_till_shows_the_goods_and_their_price(int fee, string price)
    {
        GameSDK.Instance.Pay(Json.Write(new PayData { payFee = fee, productName = "A crate" }), _ => Assert.Fail("nobody has agreed"));
        game.Step(1);

        Assert.That(game.Find<Text>("StoreDialog/Msg").text, Does.StartWith($"A crate, for ¥ {price}."));
        game.Tap("StoreDialog/CancelBtn");
        game.Step();
    }

    [Test]
    public void Whoever_agrees_to_pay_is_told_of_the_order_with_all_its_signs()
    {
        var paid = "";
        // Messages to SDKCallback use # between event and data, so an id cut at that sign would
        // come back as "a".
        GameSDK.Instance.Pay(Json.Write(new PayData { orderID = "a#b" }), order => paid = order);
        game.Step(1);
        game.Tap("StoreDialog/OkBtn");
        game.Step();

        Assert.That(paid, Is.EqualTo("a#b"));
    }
}
