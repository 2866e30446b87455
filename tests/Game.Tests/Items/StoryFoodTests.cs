/*
 * Checks that food and tape do what their cards promise when they are used in a fight. An item is
 * used by calling UpdateItem with -1 during the fight, and the tests then read the hero, the
 * weapon, the bag and the list of used items. The second test moves the clock on to see how long
 * the effect of the sauce lasts.
 */
using KeepTheLamp.Tests.Modes.Fights;
using static KeepTheLamp.Tests.Items.GearScreens;

namespace KeepTheLamp.Tests.Items;

public sealed class StoryFoodTests : LoggedInTest
{
    private const int Biscuit = 15, Tape = 14;

    [TestCase(Biscuit, "Gives back 20% of your health.")]
    [TestCase(Sauce, "Attack +15 for 5 minutes.")]
    public void Its_card_says_what_it_does(int item, string words) =>
        Assert.That(ItemConfig.Instance.GetItemInfoById(item)!.Description, Does.StartWith(words + "\n"));

    [Test]
    public void What_is_used_in_a_fight_works_and_is_counted()
    {
        game.WellOff().InFight(place: 0);
        var (bag, hero) = (BagMgr.Instance, Current.Hero);
        bag.UpdateItem(Tape, 1);
        HeroMgr.Instance.WeaponId = ChairLeg;
        // The attack is noted after the weapon is chosen, so the sauce alone explains a
        // difference. Health of 1 and no time left give biscuit and tape room to work.
        var (weapon, attack) = (bag.GetWeaponInfoById(ChairLeg)!, hero.attack);
        (hero.Hp, weapon.LeftUseTime) = (1, 0);

        foreach (var id in new[] { Sauce, Biscuit, Biscuit, Tape }) bag.UpdateItem(id, -1);

        Assert.Multiple(() =>
        {
            Assert.That(hero.attack, Is.EqualTo(attack + 15));
            // Two biscuits give back a fifth of the maximum each: with a maximum of 100, health
            // goes from 1 to 41.
            Assert.That(hero.Hp, Is.EqualTo(1 + 2 * hero.maxHp / 5f).Within(1f));
            Assert.That(weapon.LeftUseTime, Is.EqualTo(weapon.lastring / 2));
            // The only tape was used, and an item whose count reaches zero is no longer found.
            Assert.That(bag.GetItemInfoById(Tape), Is.Null);
            Assert.That(ItemMgr.Instance.GetUsedItems(), Is.EquivalentTo(new Dictionary<int, int> { [Sauce] = 1, [Biscuit] = 2, [Tape] = 1 }));
        });
    }

    [Test]
    public void The_same_food_again_works_for_longer_and_no_better()
    {
        game.WellOff().InFight(place: 0);
        var (bag, attack) = (BagMgr.Instance, Current.Hero.attack);
        bag.UpdateItem(Sauce, -1);
        game.Step(100);
        // Of 300 seconds 100 have passed, so about 3:20 is left. Only the first digit of the
        // seconds is compared, which allows for a few frames.
        Assert.That(TimeLeft(), Does.StartWith("3:2"));

        bag.UpdateItem(Sauce, -1);
        game.Step(3);
        // The second helping sets the time back to five minutes and does not add to the rest:
        // after 3 seconds it reads about 4:57, not over 8 minutes.
        Assert.That(TimeLeft(), Does.StartWith("4:5"));
        Assert.That(Current.Hero.attack, Is.EqualTo(attack + 15));

        game.Step(300);
        Assert.That(TimeLeft(), Is.Null);
        Assert.That(Current.Hero.attack, Is.EqualTo(attack));

        static string? TimeLeft() =>
            SceneObject.FindAll<FoodIcon>().Where(icon => icon.IsActive).Select(icon => icon.timeLeft.text).SingleOrDefault();
    }
}
