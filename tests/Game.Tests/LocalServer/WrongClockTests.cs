using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

/// <summary>Starts the game twice with a wrong clock, puts it right, and plays on every day.</summary>
public sealed class WrongClockTests : LoggedIn
{
    private const int DaysPlayed = 33;

    /// <summary>By how many days the clock is wrong. With 0 it is wrong only once, or never.</summary>
    private static readonly int[] errors = [0, 1, 6, 20, 400, -1, -6, -20, -400];

    /// <param name="sale">At which start a pass for 30 days is bought: the one before the wrong clocks, or one with them.</param>
    /// <param name="isInHurry">Whether the player takes nothing at the starts with a wrong clock.</param>
    [Test]
    public void Every_day_pays([Values(0, 1, 2)] int sale, [Values] bool isInHurry)
    {
        foreach (var first in errors)
        {
            foreach (var second in errors)
            {
                var (pass, bag, video, airdrop) = Play([0, first, second], sale, isInHurry);
                var clocks = $"{first} days ahead, then {second}";
                Assert.That(pass, Is.InRange(29, 30), clocks);
                // At each start with a wrong clock, a day can be taken in advance or in addition.
                Assert.That(new[] { bag, video, airdrop }, Is.All.InRange(DaysPlayed - 1, DaysPlayed + 2), clocks);
            }
        }
    }

    [Test]
    public void A_pass_that_has_had_its_days_is_gone_wherever_the_clock_is_put()
    {
        var passes = line.World.The<Tickets>();
        passes.Sell(MYCardMgr.MonthCardOffer);
        for (var day = 0; day < 30; day++)
        {
            Assert.That(passes.Holds(MYCardMgr.MonthCard), $"Day {day}");
            clock.Pass(TimeSpan.FromDays(1));
            line.LogIn();
        }

        foreach (var error in errors)
        {
            clock.Pass(TimeSpan.FromDays(error));
            line.LogIn();
            Assert.That(passes.Holds(MYCardMgr.MonthCard), Is.False, $"{error} days ahead");
            clock.Pass(TimeSpan.FromDays(-error));
        }
    }

    private (int Pass, int Bag, int Video, int Airdrop) Play(int[] starts, int sale, bool isInHurry)
    {
        line.Restart("{}");
        var paid = (Pass: 0, Bag: 0, Video: 0, Airdrop: 0);
        foreach (var (start, error) in starts.Index())
        {
            clock.Pass(TimeSpan.FromDays(error));
            line.LogIn();
            if (start == sale) line.World.The<Tickets>().Sell(MYCardMgr.MonthCardOffer);
            if (start == 0 || !isInHurry) TakeAll();
            clock.Pass(TimeSpan.FromDays(-error));
        }

        line.Restart();
        line.LogIn();
        for (var day = 0; day < DaysPlayed; day++)
        {
            TakeAll();
            clock.Pass(TimeSpan.FromDays(1));
        }
        return paid;

        void TakeAll()
        {
            var pass = new RpgGetCardGiftRequest { Id = MYCardMgr.MonthCard };
            var bag = new RpgGetActivityGiftRequest { Type = (int)ActivityType.DailyGiftPack, Id = 1 };
            if (line.Ask<RpgGetCardGiftResponse>(GameConst.RpgGetCardGiftRequest, pass).ErrorCode == 0) paid.Pass++;
            if (line.Ask<RpgGetActivityGiftResponse>(GameConst.RpgGetActivityGiftRequest, bag).ErrorCode == 0) paid.Bag++;
            if (line.Ask<DailyResponse>(GameConst.DailyRequest, new DailyRequest()).Status == 0) paid.Video++;
            if (line.ErrorOf(GameConst.AirDropTakeRequest) == ServerError.None) paid.Airdrop++;
        }
    }
}
