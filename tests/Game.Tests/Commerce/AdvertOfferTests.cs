namespace KeepTheLamp.Tests.Commerce;

public sealed class AdvertOfferTests : OfferTest
{
    private static int Pending => AdManager.Instance.GetCurrentBtnAdId();

    [Test]
    public void Every_offer_comes_in_its_turn_and_gives_what_it_shows()
    {
        const int lastRefill = 3;
        game.NewRun();
        var (run, hero) = (Current.Run, Current.Vitals);
        game.AtHomeWithAdverts();
        Assert.That(SceneObject.FindActive("HomeOffers/AdBtn"), Is.Null);

        VoManger.instance.adVo.userWeaponBreak = run.GetOrCreateGardenVo(0).isAlreadyFixed = true;
        run.bedWorkshopLevel = run.toolWorkshopLevel = run.foodWorkshopLevel = 1;
        hero.currentEnergy = hero.currentHungry = hero.currentBlood = 10;
        game.Step(seconds: 1);
        foreach (var offer in AdvertisingConfig.Instance.special)
        {
            Assert.That(Pending, Is.EqualTo(offer.ID));
            var (before, shown) = (Owned(), ShownIn(game.Hit(Key.O).Find("ADBuffDialog")));
            game.Hit(Key.Enter).WatchAdvert();
            Assert.That(GainedSince(before), Is.EquivalentTo(shown).And.Count.EqualTo(offer.award.Length));
            if (shown.Count > 0) game.PutGainsAway();
            if (offer.ID != lastRefill) continue;

            // The first three offers have filled the bars again. Emptied once more, they bring the next three.
            Assert.That(Shares(), Is.All.EqualTo(0.8f).Within(0.02f));
            hero.currentEnergy = hero.currentHungry = hero.currentBlood = 10;
            VoManger.instance.adVo.showTime = 0;
            game.Step(seconds: 1);
        }
        Assert.That(SceneObject.FindActive("HomeOffers/AdBtn"), Is.Null);

        float[] Shares() =>
            [(float)hero.currentEnergy / hero.maxEnergy, (float)hero.currentHungry / hero.maxHungry,
                (float)hero.currentBlood / hero.maxBlood];
    }

    [Test]
    public void An_offer_outlasts_a_no_but_not_its_time()
    {
        const int newWeapon = 7;
        OfferScreens.ADBuffDialog_goods(game);
        game.Hit(Key.Enter, Key.Escape);
        Assert.That(Pending, Is.EqualTo(newWeapon));

        VoManger.instance.adVo.showTime = 2;
        game.Step(seconds: 3);
        game.CloseAndContinue().AtHomeWithAdverts();
        Assert.That(Pending, Is.Zero);
    }

    [Test]
    public void The_adverts_of_the_store_do_not_open_the_video_of_the_shop()
    {
        var board = VoManger.instance.blackBoard;
        board.lastPlayGainDiamondVideoTime -= GlobalConfig.IAD_SHOP_BTN_GAP_SECOND;
        IADFacade.instance.Initialize();
        game.WaitUntil(() => AdManager.IsAdReady);
        board.CheckIADVideoRewardStatus();
        Assert.That(board.isCanShowGainDiamondVideoReward, Is.False);
    }
}
