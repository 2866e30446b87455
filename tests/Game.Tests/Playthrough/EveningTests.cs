/*
 * Tests what the bot makes of its goods at home: workshops, a meal and sleep in one test, cannons
 * in the other. Both begin in the safe house with a counted load, so the assertions can tell what
 * was used up and what was kept.
 */
using KeepTheLamp.Tests.Commerce;
using KeepTheLamp.Tests.Safehouse;
using KeepTheLamp.Tests.Progression;
using static KeepTheLamp.Tests.Goods;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

public sealed class EveningTests : LoggedInTest
{
    [Test]
    public void An_armful_of_finds_becomes_three_workshops_a_hot_meal_and_a_night_in_bed()
    {
        game.NewRun().Named().Carrying(Planks, 10).Carrying(Scrap, 2).Carrying(Cloth, 3).Carrying(Nails, 10).Carrying(DryNoodles)
            .Carrying(Leather, 2).EnterSafeHouse();
        // Tires the hero first, so that the stamina above 250 shows that he has slept.
        Vitals.SubEnergy(200);

        new Bot(game) { Habits = Habits.Good }.KeepHouse();

        Assert.That((Run.bedWorkshopLevel, Run.foodWorkshopLevel, Run.toolWorkshopLevel), Is.EqualTo((1, 1, 1)));
        Assert.That(Vitals.currentEnergy, Is.GreaterThan(250));
        // InBag leaves out the store and Owned includes it, so 0 and 2 mean that both pieces of
        // leather lie at home.
        Assert.That((InBag(HotNoodles), InBag(Leather), Owned(Leather)), Is.EqualTo((1, 0, 2)), "The meal is packed, the leather stays");
    }

    [Test]
    public void Favours_and_a_few_finds_become_the_cannons_that_Gong_advises()
    {
        game.NewRun().Named().WithRadioSilence().LivingAtLevel(3).WithPrestige(80)
            .Carrying(Pipe, 8).Carrying(Clockwork, 4).Carrying(Wire, 8).EnterSafeHouse();
        Run.SetPass(3);
        var bot = new Bot(game);
        Assert.That(bot.AreCannonsReady(), Is.False);

        // The condition does all the work: it is called again until it returns false.
        while (bot.ArmTheHouse()) { }

        Assert.That(bot.AreCannonsReady(), bot.Diary.LastSteps);
        Assert.That((Owned(Pipe), Owned(Clockwork), Owned(Wire)), Is.EqualTo((0, 0, 0)));
    }
}
