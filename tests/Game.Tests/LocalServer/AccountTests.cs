using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class AccountTests
{
    private Line line;

    [SetUp]
    public void Open() => line = new Line();

    [TearDown]
    public void Close() => line.Dispose();

    [Test]
    public void What_the_last_save_held_comes_back_after_a_restart()
    {
        var first = line.LogIn();
        line.World.TakeOver(new SavedAccount
        {
            hasPlayed = true,
            diamonds = 70,
            coins = 1200,
            unlocks = [ShopIds.Coach],
            items = { [Goods.StationeryCupboard] = 2 },
        });

        line.Restart();
        var second = line.LogIn();

        Assert.Multiple(() =>
        {
            Assert.That(first.New, Is.EqualTo(1));
            Assert.That(second.New, Is.Zero);
            Assert.That(second.Uuid, Is.EqualTo(first.Uuid).And.Not.Empty);
            Assert.That((second.Cash, second.Coin), Is.EqualTo((70, 1200)));
            Assert.That(second.Unlock, Is.EqualTo(new[] { ShopIds.Coach }));
            Assert.That(second.Bag.Single(), Is.EqualTo(new Item { Id = Goods.StationeryCupboard, Num = 2 }));
        });
    }

    [TestCase(0, -20, 20, 5, TestName = "The clock was behind for one start")]
    [TestCase(300, -300, 4, 1, TestName = "The clock was ahead at the first login")]
    public void The_time_since_the_first_login_survives_a_wrong_clock(int first, int second, int third, int fourth)
    {
        using var clock = new TestClock();
        var days = new List<int>();
        foreach (var jump in (int[])[first, second, third, fourth])
        {
            clock.Pass(TimeSpan.FromDays(jump));
            line.Restart();
            days.Add((Clock.UtcNow - DateTime.UnixEpoch.AddSeconds(line.LogIn().OnlineData)).Days);
        }

        Assert.That(days, Is.EqualTo(new[] { 0, 0, first == 0 ? 0 : 4, 5 }));
    }

    [Test]
    public void Nobody_is_answered_who_has_not_logged_in()
    {
        var hero = new HeroAttributeRequest { Uuid = line.LogIn().Uuid };
        line.Restart();

        var answer = line.Post(
            new GameRequestFrame(GameConst.HeroAttributeRequest, Google.Protobuf.MessageExtensions.ToByteArray(hero), 1).ToBytes());

        Assert.That(answer.ErrorCode, Is.EqualTo((int)ServerError.LoginAgain));
    }
}
