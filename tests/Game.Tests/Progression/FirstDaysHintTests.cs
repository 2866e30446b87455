using KeepTheLamp.Tests.Modes;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Tests.Progression;

public sealed class FirstDaysHintTests : LoggedInTest
{
    private static Text? Label => SceneObject.FindActive("FirstDaysHint/Card/Text")?.GetComponent<Text>();
    private static string Hint => Label?.text ?? "";

    [Test]
    public void The_hints_lead_from_a_broken_bed_to_sleeping_in_it()
    {
        game.NewRun().EnterSafeHouse();
        Assert.That(Hint, Is.EqualTo(Say("HomeGather")));
        game.Enter(GlobalConfig.SCENE_MAP);
        Assert.That(Hint, Is.EqualTo(Say("MapGather")));
        game.Step(11);
        Assert.That(Hint, Is.Empty, "It makes way for the names below it");

        game.Carrying(Goods.Planks, 3).Carrying(Goods.Cloth, 3).Enter(GlobalConfig.SCENE_MAP);
        Assert.That(Hint, Is.EqualTo(Say("MapRepair")));
        var bot = new Bot(game.EnterSafeHouse());
        Assert.That(Hint, Is.EqualTo(Say("HomeRepair")));

        Assert.That(bot.Improve(MetaWorkshopConfig.WORKSHOP_TYPE_BED));
        Current.Vitals.SubEnergy(250);
        bot.Wait(0.5f);
        Assert.That(Hint, Is.EqualTo(Say("HomeSleep")));
    }

    [TestCase(10, "Workbench still needs: Planks")]
    [TestCase(22, "It is dark outside")]
    public void With_a_bed_the_day_is_for_gathering_and_the_night_for_sleep(int hour, string hint)
    {
        var bot = new Bot(game.NewRun().OnDay(1, hour).Carrying(Goods.Planks, 3).Carrying(Goods.Cloth, 3).EnterSafeHouse());
        bot.Improve(MetaWorkshopConfig.WORKSHOP_TYPE_BED);
        bot.Wait(0.5f);
        Assert.That(Hint, Does.StartWith(hint));
    }

    [TestCase(1, 1, true, "Eat")]
    [TestCase(1, 1, false, "HomeGather")]
    [TestCase(4, 2, true, "Eat")]
    [TestCase(4, 3, true, null)]
    public void Until_the_house_is_large_the_hungry_are_told_to_eat_if_they_have_food(int day, int house, bool hasFood, string? hint)
    {
        game.NewRun().WithRadioSilence().LivingAtLevel(house, workshops: 0).OnDay(day);
        if (hasFood) game.Carrying(Goods.Bread, 1);
        Current.Vitals.SubHungry(250);
        game.EnterSafeHouse();
        Assert.That(Hint, Is.EqualTo(hint == null ? "" : Say(hint)));
    }

    [TestCase(false, "A bigger house still needs: Planks")]
    [TestCase(true, "You have enough for a bigger house")]
    public void In_the_second_week_the_aim_is_a_larger_house(bool canPay, string hint)
    {
        game.NewRun().WithRadioSilence().LivingAtLevel(2).OnDay(8, hour: 9);
        if (canPay) game.AbleToPay(DefendConfig.Instance.GetSafeZoneInfo(3)!.makeId);
        game.Enter(GlobalConfig.SCENE_MAP);
        Assert.That(Hint, Does.StartWith(hint));
    }

    [Test]
    public void At_home_the_price_of_a_larger_house_covers_neither_ammunition_nor_keys()
    {
        var bot = new Bot(game.NewRun().WithRadioSilence().LivingAtLevel(2).OnDay(4, hour: 9).EnterSafeHouse());
        bot.Wait(1);
        bot.AnswerDialogs();
        bot.Wait(1);
        Assert.That(Hint, Does.StartWith("A bigger house"));
        Assert.That(Label!.Layout.LineCount, Is.EqualTo(1), "A second line would lie over them");
    }

    [Test]
    public void With_all_parts_nobody_is_sent_for_more()
    {
        game.WithAllParts().WithRadioSilence().LivingAtLevel(2).OnDay(8, hour: 9).Enter(GlobalConfig.SCENE_MAP);
        Assert.That(Hint, Is.Empty);
    }

    [Test]
    public void A_late_ambush_still_names_the_way_out()
    {
        game.NewRun().OnDay(4).EnterStreet().Step(0.5f);
        Assert.That(Hint, Is.EqualTo(Say("Street")));
    }

    [Test]
    public void Whoever_has_lit_the_city_is_sent_to_Old_Wick()
    {
        game.NewRun().WithRadioSilence().OnDay(4);
        GameVariable.FinishGame = true;
        game.EnterSafeHouse().Step(0.2f);
        Assert.That(Hint, Is.EqualTo(Say("Won")));
    }

    [Test]
    public void At_the_airport_the_switch_is_named_until_it_begins_the_fight()
    {
        game.WithAllParts();
        Current.Run.TryToAddHistory("Dialogue012", TalkHistoryVo.TYPE_DIALOGUE);
        game.Enter(GlobalConfig.SCENE_AIRPORT).Step(0.2f);
        Assert.That(Hint, Is.EqualTo(Say("Airport")));

        game.PutHeroAt(SceneObject.FindAll<RunwaySwitch>().Single().Transform.Position - new Vector2(1, 0.2f)).Step(1.2f);
        foreach (var key in (Key[])[Key.E, Key.Enter])
        {
            game.Press(key);
            game.Step(0.5f);
        }
        Assert.That((VoManger.instance.blackBoard.isDuringFinalFight, Hint, SceneObject.FindAll<RunwaySwitch>().Count), Is.EqualTo((true, "", 0)));
    }

    [Test]
    public void In_later_cities_he_knows_the_switch()
    {
        game.WithAllParts();
        RoundMgr.Instance.CurRoundInfo.SetData(3, 2);
        game.Enter(GlobalConfig.SCENE_AIRPORT).Step(0.2f);
        Assert.That(Hint, Is.Empty);
    }

    [TestCase(1, false, "Aim")]
    [TestCase(1, true, null)]
    [TestCase(4, false, null)]
    public void Auto_aim_is_named_in_the_first_days_until_it_has_been_tried(int day, bool hasTried, string? hint)
    {
        var bot = new Bot(game.NewRun().OnDay(day).EnterEmptyRoom());
        if (hasTried) SceneObject.FindActive("AutoTargetBtn")!.GetComponent<AutoAttackBtn>()!.OnClickBtn();
        bot.Wait(8);
        Assert.That(Hint, Is.EqualTo(hint == null ? "" : Say(hint)));
    }

    private static string Say(string hint) =>
        string.Format(QuillBoxFacade.I18N.GetText("FirstDays_" + hint), QuillBoxFacade.I18N.GetText("Bed_Name"));
}
