using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Actors;

public sealed class IronmanMgrTests
{
    private TestGame game;
    private TestClock clock;

    private static IronPowerVo Power => VoManger.instance.ironManVo.GetPowerVoByCharactor(0)!;

    [SetUp]
    public void PutOnTheSuit()
    {
        TestTables.Load();
        game = new TestGame();
        clock = new TestClock();
        VoManger.ReleaseInstance();
        Current.Player.equipmentList[0] = new ItemVo { metaID = "GD001" };
        Current.Player.equipmentList[1] = new ItemVo { metaID = "GD002" };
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
        var suit = GameValueConfig.Instance.GetMKInfo(0)!;
        Assert.That(Power.CurPower, Is.EqualTo(suit.power), "A new suit is full");

        Power.SubPower(suit.power);
        var perHour = (int)(suit.power * suit.supply[0].value * 0.01f);
        for (var visit = 0; visit < 6; visit++)
        {
            clock.Pass(TimeSpan.FromMinutes(40));
            IronmanMgr.Instance.RefreshPower();
        }
        Assert.That(Power.CurPower, Is.EqualTo(4 * perHour));
    }
}
