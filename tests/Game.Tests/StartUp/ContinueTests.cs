namespace KeepTheLamp.Tests.StartUp;

public sealed class ContinueTests : LoggedInTest
{
    [Test]
    public void A_run_goes_on_where_the_window_was_closed()
    {
        game.NewRun().Owning(coins: 300, diamonds: 70).EnterSafeHouse().OnDay(5).Carrying(Goods.PistolRounds, 6);
        var before = VoManger.instance;

        game.CloseAndContinue();

        var now = VoManger.instance;
        Assert.That(now, Is.Not.SameAs(before));
        Assert.That((Scenes.Current, now.gameVo.date.day), Is.EqualTo((GlobalConfig.SCENE_MAP, 4)));
        Assert.That((now.appVo.coins, now.appVo.diamond), Is.EqualTo((300, 70)));
        Assert.That(now.playerVo.bagList.Where(item => item.metaID == Goods.PistolRounds).Sum(item => item.num), Is.EqualTo(6));
    }

    [Test]
    public void A_crash_costs_only_what_came_after_the_last_save()
    {
        game.NewRun().OnDay(3);
        VoManger.instance.Save();
        game.WaitForServer();
        game.Carrying(Goods.PistolRounds).RestartAfterCrash();

        Assert.That(game.Find<Text>("Title/Menu/Game/Begin/Text").text, Does.Contain("3"));
        Assert.That(Current.Player.bagList.Select(item => item.metaID), Has.None.EqualTo(Goods.PistolRounds));
    }
}
