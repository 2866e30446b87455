using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Modes.Survival;

public sealed class SurvivalClockTests : LoggedInTest
{
    private const int GameSecondsPerSecond = 120;

    // Rows of Tables/Redesign.json: the first ones say when life is calmer, the last ones when the hero tires, and when faster
    private const int CalmAtHome = 5, CalmFirstDays = 6, Tiring = 16, TiringLater = 26;

    private static int Now => Current.Run.date.secondFromStart;

    [TestCase(EDifficulty.easy, 180, 135)]
    [TestCase(EDifficulty.hard, 240, 180)]
    public void A_day_indoors_takes_twelve_minutes_and_costs_what_the_tables_say(EDifficulty difficulty, int stamina, int food)
    {
        game.NewRun().OnDay(Row(CalmFirstDays).time + 1, hour: 0).EnterWithHud();
        MetaDifficultyConfig.instance.CurSelectDiff = difficulty;
        var (before, blood) = (Now, Current.Vitals.currentBlood);
        var (energy, hunger) = (0, 0);
        for (var second = 0; second < GameDateTime.DAY_SECOND / GameSecondsPerSecond; second++)
        {
            Current.Vitals.Refill();
            for (var frame = 0; frame < 10; frame++) World.Step(0.1f);
            energy += Current.Vitals.maxEnergy - Current.Vitals.currentEnergy;
            hunger += Current.Vitals.maxHungry - Current.Vitals.currentHungry;
        }

        Assert.That(Now - before, Is.EqualTo(GameDateTime.DAY_SECOND));
        Assert.That((energy, hunger), Is.EqualTo((stamina, food)));
        Assert.That(Current.Vitals.currentBlood, Is.EqualTo(blood));
    }

    [Test]
    public void The_first_days_at_home_are_calmer_and_late_days_cost_more()
    {
        var (every, usual) = (Row(Tiring).time, Row(Tiring).value * MetaDifficultyConfig.instance.CurDiffInfo.Actor_Stamina_building);
        var calmPause = (int)MathF.Ceiling((1 + Row(CalmAtHome).value + Row(CalmFirstDays).value) * every);

        game.NewRun().EnterSafeHouse();
        NextLoss();
        Assert.That(NextLoss(), Is.EqualTo((calmPause, (int)MathF.Ceiling(usual))));

        game.OnDay(Row(TiringLater).time + 1).EnterWithHud();
        NextLoss();
        Assert.That(NextLoss(), Is.EqualTo((every, (int)MathF.Ceiling((1 + Row(TiringLater).value) * usual))));

        static (int Seconds, int Energy) NextLoss()
        {
            var (before, energy) = (Now, Current.Vitals.currentEnergy);
            for (var frame = 0; frame < 2000 && Current.Vitals.currentEnergy == energy; frame++) World.Step(0.1f);
            return ((Now - before) / GameSecondsPerSecond, energy - Current.Vitals.currentEnergy);
        }
    }

    [Test]
    public void A_click_that_was_meant_for_the_fight_doesnt_end_the_run()
    {
        game.NewRun().EnterWithHud().Die().Tap("RestartBtn");
        game.WaitForServer().Step(1);
        Assert.That(SceneObject.FindActive("GameLoseDialog"), Is.Not.Null);
    }

    [TestCase(false, TestName = "Enter that is tapped on and on through a death buys no revival")]
    [TestCase(true, TestName = "Nor does it when the game is opened again")]
    public void Enter_that_is_tapped_on_and_on(bool isOpenedAgain)
    {
        HudStates.GameLoseDialog_ForDiamonds(game);
        if (isOpenedAgain) game.RestartAfterCrash();
        for (var tap = 0; tap < 10; tap++)
        {
            game.Press(Key.Enter);
            game.WaitForServer().Step(1);
        }
        Assert.That((Sight.IsOpen(DialogConfig.GameLoseDialog), Current.Account.diamond), Is.EqualTo((true, 620)));
    }

    [Test]
    public void After_a_won_night_the_lose_dialog_names_the_day_to_which_the_title_leads_back()
    {
        const string begin = "Title/Menu/Game/Begin";
        HudStates.GameLoseDialog_AfterWonNight(game);
        Assert.That(game.Find<Text>("GameLoseDialog/LoseInfo/Desc").text, Does.Contain("day 11"));

        game.Step(0.5f);
        game.Tap("RestartBtn");
        game.WaitFor(begin);
        Assert.That(game.Find<Text>(begin + "/Text").text, Does.EndWith("Day 11"));

        game.Tap(begin);
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAP, "The run");
        Assert.That(Current.Run.date.day + 1, Is.EqualTo(11));
    }

    [Test]
    public void Over_the_title_the_lose_dialog_leads_straight_back_to_the_won_night()
    {
        HudStates.GameLoseDialog_AfterWonNightOverTitle(game);
        Assert.That(game.Find<Text>("GameLoseDialog/LoseInfo/RestartBtn/Text").text, Is.EqualTo("Back to day 11"));

        game.Press(Key.N);
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_MAP, "The run");
        Assert.That((Current.Run.date.day + 1, Current.Run.isValidData), Is.EqualTo((11, true)));
    }

    [Test]
    public void Over_the_title_the_lose_dialog_of_a_run_without_a_won_night_begins_a_new_game()
    {
        HudStates.GameLoseDialog_OverTitle(game);
        game.Press(Key.N);
        game.WaitFor("ChoiceHeroDialog");
    }

    [Test]
    public void Whoever_dies_on_the_map_gets_up_at_home_once_however_often_he_presses()
    {
        game.NewRun().Enter(GlobalConfig.SCENE_MAP).Die();
        for (var press = 0; press < 3; press++) game.Press(Key.R);
        game.WaitUntil(Tools.Instance.CheckIsSafeHouseScene, "Home");
        game.Step(0.5f);

        Assert.That((Current.Run.rebornTime, QBDialogManger.Instance.GetOpenUICount(), Time.Scale), Is.EqualTo((1, 0, 1f)));
    }

    [TestCase(Key.Escape, TestName = "The settings stop the clock")]
    [TestCase(Key.H, TestName = "The question about the way home stops the clock")]
    public void A_dialog_stops_the_clock(Key opens)
    {
        game.NewRun().EnterWithHud().Press(opens);
        var before = Now;
        game.Step(3);
        Assert.That(Now, Is.EqualTo(before));

        game.Press(Key.Escape);
        game.Step(2);
        Assert.That(Now - before, Is.EqualTo(2 * GameSecondsPerSecond));
        Assert.That(game.Find<Text>("Clock/Time").text, Is.EqualTo("06:04"));
    }

    [TestCase(4, ExpectedResult = "moon")]
    [TestCase(5, ExpectedResult = "sun")]
    [TestCase(19, ExpectedResult = "sun")]
    [TestCase(20, ExpectedResult = "moon")]
    public string The_clock_has_a_moon_while_it_is_dark(int hour)
    {
        game.NewRun().OnDay(2, hour).EnterWithHud();
        return game.Find<Image>("Clock/Sky").picture!.Name;
    }

    [Test]
    public void Starving_opens_the_lose_dialog_once_and_the_first_rebirth_is_free()
    {
        game.NewRun().EnterWithHud();
        var deaths = 0;
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED, () => deaths++);
        (Current.Vitals.currentHungry, Current.Vitals.currentBlood) = (0, 1);
        game.WaitFor("GameLoseDialog");
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
        game.Step(1);
        Assert.That((deaths, Current.Run.isValidData), Is.EqualTo((1, false)));

        GetUp(Key.R);

        Assert.That((Current.Vitals.currentBlood, Current.Vitals.currentHungry),
            Is.EqualTo((Current.Vitals.maxBlood, Current.Vitals.maxHungry)));
        Assert.That(Time.Scale, Is.EqualTo(1));
        Assert.That(game.Die().Find("RebornBtn/Price").IsActive, "He can die again, and then it costs");
    }

    [Test]
    public void A_late_rebirth_is_paid_once_and_outlasts_a_crash()
    {
        game.NewRun().Owning(diamonds: 620).OnDay(5).EnterWithHud().Die().Press(Key.R);
        game.Step(1);
        GetUp(Key.Enter);

        game.RestartAfterCrash();
        Assert.That((Current.Account.diamond, Current.Run.isValidData), Is.EqualTo((120, true)));
    }

    [Test]
    public void Without_the_diamonds_the_shop_or_the_end_of_the_run_is_left()
    {
        game.NewRun().Owning(diamonds: 499).OnDay(5).EnterWithHud().Die().Press(Key.R);
        game.Step(0.5f);
        game.Find("PrestigeShopUI/ContentPanel/Stall/Diamonds");

        game.Press(Key.Escape);
        game.Step(0.5f);
        game.Tap("RestartBtn");
        game.WaitFor("Title/Menu/Game/Begin");
        game.Restart();
        Assert.That((Current.Account.diamond, Current.Run.IsOver), Is.EqualTo((499, true)));
    }

    [Test]
    public void A_crash_before_he_has_chosen_leaves_him_dead_with_the_same_choice()
    {
        game.NewRun().Owning(diamonds: 620).OnDay(5).EnterWithHud().Die();
        game.RestartAfterCrash();
        game.Tap("Title/Menu/Game/Begin");
        game.Step(0.5f);
        Assert.That((Current.Vitals.currentBlood, Current.Account.diamond), Is.EqualTo((0, 620)));

        // The title is free again, and the choice stays.
        game.Press(Key.Escape);
        game.Step(0.5f);
        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.Zero);

        for (var tap = 0; tap < 3; tap++) game.Press(Key.Enter);
        Assert.That(QBDialogManger.Instance.GetOpenUICount(), Is.EqualTo(1), "Tapping the key opens the dialog, and pays nothing");
        game.Press(Key.R);
        game.Step(0.5f);
        game.Press(Key.Enter);
        game.WaitUntil(Tools.Instance.CheckIsSafeHouseScene, "Home");

        Assert.That((Current.Vitals.currentBlood, Current.Account.diamond), Is.EqualTo((Current.Vitals.maxBlood, 120)));
    }

    [Test]
    public void Telling_of_the_run_brings_one_box_a_day()
    {
        game.NewRun().OnDay(3).EnterWithHud().Die().Tap("ShareInfoBtn");
        var boxes = Current.Account.boxNum;
        for (var i = 0; i < 2; i++)
        {
            game.Press(Key.Enter);
            game.WaitForServer();
        }
        Assert.That(Current.Account.boxNum, Is.EqualTo(boxes + 1));
        Assert.That(Clipboard.Text, Does.Contain("2d "));
    }

    private static RedesignValueInfo Row(int id) => RedesignConfig.Instance.GetRedesignValueInfoById(id)!;

    private void GetUp(Key key)
    {
        game.Press(key);
        game.WaitUntilAtHome();
        Assert.That((Current.Run.isValidData, Current.Run.rebornTime), Is.EqualTo((true, 1)));
    }
}
