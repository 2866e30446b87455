namespace KeepTheLamp.Tests.Commerce;

public sealed class AirDropTests : OfferTest
{
    private static AdVo Record => VoManger.instance.adVo;

    private static EveryStartInfo[] Chain => AdvertisingConfig.Instance.EveryStart;

    [Test]
    public void Every_parcel_of_a_week_holds_what_it_shows_and_each_day_has_one_chain()
    {
        OfferScreens.ADAirdropDialog(game);
        GameVariable.IsShowAdChannel = false;
        for (var day = 0; day < 7; day++)
        {
            Assert.That((Record.airdropRoundCount, Record.everyStartIndex), Is.EqualTo((day, 0)));
            foreach (var (index, row) in Chain.Index())
            {
                Pass(TimeSpan.FromSeconds(row.time));
                var (before, shown) = (Owned(), ShownIn(game.Find("ADAirdropDialog/Parcels").Children[index]));
                game.Hit(Key.Enter).PutGainsAway();
                var gains = GainedSince(before);
                Assert.That(gains, Is.SupersetOf(shown).And.Count.EqualTo(shown.Count + Math.Sign(row.pool.Length)),
                    $"Parcel {index} of day {day}");
            }
            Assert.That(SceneObject.FindActive("ADAirdropDialog/CatchBtn"), Is.Null);
            Pass(Clock.UtcNow.Date.AddDays(1) - Clock.UtcNow);
        }
    }

    [Test]
    public void A_parcel_wants_the_whole_advert_and_the_next_one_its_time()
    {
        OfferScreens.ADAirdropDialog(game);
        game.Hit(Key.Enter, Key.Escape);
        Assert.That(Record.everyStartIndex, Is.Zero);

        game.CatchParcel();
        Pass(TimeSpan.FromSeconds(Chain[1].time - 1));
        Assert.That(game.Find<Button>("ADAirdropDialog/CatchBtn").interactable, Is.False);

        // The first series of air drops doesn't begin before the player opens the screen.
        Pass(TimeSpan.FromDays(1));
        game.CatchParcel();
        Assert.That((Record.airdropRoundCount, Record.everyStartIndex), Is.EqualTo((0, 2)));
    }

    [Test]
    public void The_chain_goes_on_after_the_way_back_to_a_won_night_and_in_the_next_run()
    {
        OfferScreens.ADAirdropDialog(game);
        TakeNext();
        VoManger.instance.SaveBackUp();
        TakeNext();

        Current.Run.isValidData = false;
        game.CloseAndContinue().AtHomeWithAdverts().Hit(Key.P);
        TakeNext();
        TakeNext();

        game.NewRun().AtHomeWithAdverts().Hit(Key.P);
        TakeNext();
        TakeNext();
        Assert.That(AdManager.Instance.AirDropGiftFinish());
    }

    [TestCase(1, TestName = "An account whose parcels went back with the run goes on the next day")]
    [TestCase(3, TestName = "So does one whose server has forgotten them")]
    public void Elsewhere(int place)
    {
        OfferScreens.ADAirdropDialog(game);
        TakeNext();
        TakeNext();
        Record.everyStartIndex = place;
        game.Hit(Key.Escape).EnterSafeHouse().Settle();
        Assert.That(SceneObject.FindActive("HomeOffers/AirDropBtn"), Is.Null);

        Pass(TimeSpan.FromDays(1));
        game.Hit(Key.P);
        while (!AdManager.Instance.AirDropGiftFinish()) TakeNext();
    }

    [TestCase(0, TestName = "A clock that was ahead for the first parcel hides the others no longer")]
    [TestCase(3, TestName = "Nor does one in a later chain")]
    public void WrongClock(int round)
    {
        OfferScreens.ADAirdropDialog(game);
        Record.airdropRoundCount = round;
        Pass(TimeSpan.FromDays(365));
        Record.everyStartIndex = 0;
        game.CatchParcel();

        Pass(TimeSpan.FromDays(-365));
        Pass(TimeSpan.FromSeconds(Chain[1].time));
        Assert.That(game.Find<Button>("ADAirdropDialog/CatchBtn").interactable);
    }

    [Test]
    public void When_the_server_has_no_plane_there_is_no_button_until_tomorrow()
    {
        OfferScreens.ADAirdropDialog_waiting(game);
        VoManger.instance.adVo = new AdVo();
        game.Hit(Key.Escape).EnterSafeHouse().Settle();
        Assert.That(SceneObject.FindActive("HomeOffers/AirDropBtn"), Is.Null);

        Pass(TimeSpan.FromDays(1));
        game.Hit(Key.P).CatchParcel();
        Assert.That(Record.everyStartIndex, Is.EqualTo(1));
    }

    /// <summary>Waits for the next parcel and takes it.</summary>
    private void TakeNext()
    {
        var place = Record.everyStartIndex;
        Pass(TimeSpan.FromSeconds(Chain[place].time));
        game.CatchParcel();
        Assert.That(Record.everyStartIndex, Is.EqualTo(place + 1));
    }

    private void Pass(TimeSpan time)
    {
        game.Pass(time);
        game.Step(seconds: 1.1f);
    }
}
