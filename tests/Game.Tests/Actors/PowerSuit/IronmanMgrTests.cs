using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Actors.PowerSuit;

public sealed class IronmanMgrTests
{
    private TestGame game;
    private TestClock clock;

    private static IronPowerVo Power => VoManger.instance.ironManVo.GetPowerVoByCharactor(GlobalConfig.CHARACTER_DAVID)!;

    [SetUp]
    public void PutOnTheSuit()
    {
        TestTables.Load();
        game = new TestGame();
        clock = new TestClock();
        VoManger.ReleaseInstance();
        Current.Player.equipmentList[0] = new ItemVo { metaID = ItemIds.LighthouseTop };
        Current.Player.equipmentList[1] = new ItemVo { metaID = ItemIds.LighthouseBottom };
        IronmanMgr.Instance.RefreshWearState();
    }

    [TearDown]
    public void TakeItOff()
    {
        clock.Dispose();
        game.Dispose();
        VoManger.ReleaseInstance();
    }

    [Test]
    public void Minutes_that_make_no_hour_yet_are_not_lost()
    {
        const int visits = 6, minutesBetween = 40;
        var suit = GameValueConfig.Instance.GetMKInfo(0)!;
        Assert.That(Power.CurPower, Is.EqualTo(suit.power), "A new suit is full");

        Power.SubPower(suit.power);
        var perHour = (int)(suit.power * suit.supply[0].value * 0.01f);
        for (var visit = 0; visit < visits; visit++)
        {
            clock.Pass(TimeSpan.FromMinutes(minutesBetween));
            IronmanMgr.Instance.RefreshPower();
        }
        Assert.That(Power.CurPower, Is.EqualTo(visits * minutesBetween / 60 * perHour));

        clock.Pass(TimeSpan.FromDays(30));
        IronmanMgr.Instance.RefreshPower();
        Assert.That(Power.CurPower, Is.EqualTo(suit.power), "It never holds more than that");
    }
}
