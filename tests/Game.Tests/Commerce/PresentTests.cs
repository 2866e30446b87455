namespace KeepTheLamp.Tests.Commerce;

public sealed class PresentTests : LoggedInTest
{
    [Test]
    public void The_blueprint_comes_on_the_seventh_day_and_only_once()
    {
        game.NewRun();
        for (var day = 1; day < 7; day++)
        {
            Assert.That((Current.Account.checkInDays, DailyRewardDialog.HasGift), Is.EqualTo((day, false)));
            if (day == 1) game.Restart();
            game.Pass(TimeSpan.FromDays(1));
            game.Restart();
        }
        game.EnterSafeHouse().Hit(Key.Y).Hit(Key.E).Hit(Key.E).Restart();

        Assert.That((Current.Account.unlockItemArray.Count(id => id == Goods.StationeryCupboard), DailyRewardDialog.HasGift),
            Is.EqualTo((1, false)));
    }

    [TestCase(0, 2)]
    [TestCase(400, 3)]
    public void Whoever_plays_past_midnight_has_looked_in_on_the_new_day(int daysAheadForAWhile, int count)
    {
        game.NewRun();
        foreach (var days in (int[])[daysAheadForAWhile, -daysAheadForAWhile, 1])
        {
            game.Pass(TimeSpan.FromDays(days));
            game.WaitForServer();
        }
        Assert.That(Current.Account.checkInDays, Is.EqualTo(count));

        game.Restart();
        Assert.That(Current.Account.checkInDays, Is.EqualTo(count));
    }

    [Test]
    public void A_code_from_the_notice_board_works_once_and_a_wrong_one_leaves_another_try()
    {
        game.NewRun().Owning(diamonds: 5);
        Redeem("stairs");
        Assert.That((Current.Account.diamond, game.Find<Button>("CDKeyDialog/ExchangeBtn").interactable), Is.EqualTo((5, true)));
        Assert.That(SceneObject.FindAll<GUIFlyMsg>().Single().msgTF.text, Does.Contain("No such code"));

        for (var time = 0; time < 2; time++)
        {
            game.Restart();
            Redeem("ladder ");
            Assert.That((Current.Account.diamond, Current.Account.boxNum), Is.EqualTo((25, 2)));
        }
    }

    [Test]
    public void Enter_after_a_good_code_closes_the_gift()
    {
        game.NewRun();
        Redeem("ladder");
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(GainItemsUI)));

        game.Hit(Key.Enter);
        Assert.That(UIMgr.Instance.CheckUIIsOpen(nameof(GainItemsUI)), Is.False);
    }

    private void Redeem(string code)
    {
        ShopScreens.CDKeyDialog(game);
        game.Write(code);
        game.Hit(Key.Enter);
    }
}
