/*
 * Tests building, changing and upgrading cannons at home, as to price, level and what stands in
 * the scene afterwards. The survivor is given materials before the safe house is entered; then a
 * Bot works the dialogs, or requests go straight to DFServerDataMgr. Payment is judged by
 * comparing Owned before and after. Owned watches only the materials from which the first two
 * cannons are made, so the price test keeps to those two.
 */
using System.Text.RegularExpressions;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Progression;

namespace KeepTheLamp.Tests.Safehouse.Cannons;

public sealed partial class CannonBuildingTests : LoggedInTest
{

    private static DFServerDataMgr Cannons => DFServerDataMgr.Instance;

    /// <summary>
    /// DistinctBy leaves each material once even if both cannons need it; otherwise ToDictionary in
    /// Owned would throw on the second key.
    /// </summary>
    private static IEnumerable<IdCount> Materials =>
        DefendConfig.Instance.ammunition.Take(2).SelectMany(cannon => cannon.makeId).DistinctBy(cost => cost.id);

    [Test]
    public void The_price_shown_is_the_price_taken_and_a_cannon_keeps_its_level()
    {
        game.NewRun().WithRadioSilence().LivingAtLevel(3).AbleToPay(Materials, times: 9).EnterSafeHouse();
        var bot = new Bot(game);
        var (first, second) = (DefendConfig.Instance.ammunition[0], DefendConfig.Instance.ammunition[1]);

        bot.ChooseCannon(1, CannonIds.Hailstorm);
        Assert.That(Pay(), Is.EqualTo(Counts(first.makeId)));
        // Each upgrade costs more than the one before.
        foreach (var more in new[] { 0, first.upgrade_Rate })
        {
            bot.ReadUpgrade(1);
            // The first upgrade costs the listed counts, the second upgrade_Rate more of each
            // material.
            Assert.That(Pay(), Is.EqualTo(Counts(first.upgrade_item, more)));
        }
        bot.ChooseCannon(1, CannonIds.FullStop);
        Assert.That(Pay(), Is.EqualTo(Counts(second.makeId)));
        bot.ChooseCannon(1, CannonIds.Hailstorm);
        // The cannon was built before, so coming back to it costs replace_item and not makeId
        // again.
        Assert.That(Pay(), Is.EqualTo(Counts(first.replace_item)));
        // Two upgrades make level 3, and each adds upgrade_value of the base HP. With an HP of 100
        // and a value of 0.1 that would be 120. It also shows that the level outlived the change
        // to the other cannon.
        Assert.That(Arming.Platform(1).weaponStuff!.Hp, Is.EqualTo(first.HP * (1 + 2 * first.upgrade_value)).Within(0.5));

        var owned = Owned();
        game.RestartAfterCrash();
        game.CloseAndContinue();
        // The platform holds the current cannon at level 3, while the history still knows the
        // other one at level 1. Both must outlive a crash and an ordinary restart.
        Assert.That((Cannons.GetWeaponId(1), Cannons.GetWeaponLv(1), Cannons.GetCannonLvHistoryByIndex(1, CannonIds.FullStop)),
            Is.EqualTo((CannonIds.Hailstorm, 3, 1)));
        Assert.That(Owned(), Is.EqualTo(owned));

        // Pays, checks that exactly the numbers on the screen were taken, and returns them.
        int[] Pay()
        {
            var cells = Sight.All<CannonPrice>().Single(price => price.IsActive).Materials.Where(cell => cell.IsActive).ToList();
            var shown = cells.Select(cell => int.Parse(Needed().Match(cell.label.text).Groups[1].Value)).ToArray();
            var expected = Owned();
            // A cell shows only a picture, so the material is found by comparing icons; this needs
            // each watched material to have a picture of its own. Materials that are not shown
            // keep their count in expected and so must not be taken.
            foreach (var (cell, count) in cells.Zip(shown))
                expected[expected.Keys.Single(id => ItemArt.Icon(id) == cell.icon.picture)] -= count;

            bot.Confirm(1);
            Assert.That(Owned(), Is.EqualTo(expected));
            return shown;
        }
    }

    [Test]
    public void Its_buttons_are_out_of_the_way_while_the_hero_fights_at_home()
    {
        CannonScreens.MainScene_cannon(game);
        var buttons = Sight.All<CannonInfoItem>().Single(panel => !panel.IsFar).UpgradeObj;
        Assert.That(buttons.IsActive);

        var hero = Tools.Instance.GetPlayer()!.Position;
        // The zombie stands five units to the left of the hero on the same floor. The steps of 0.6
        // seconds give the panel time to notice that it has come, and later that it is gone.
        var zombie = Actors.CorridorTest.Put(ActorIds.Neighbour, hero.X - 5, hero.Y);
        game.Step(0.6f);
        Assert.That(buttons.IsActive, Is.False);

        zombie.SceneObject.Destroy();
        game.Step(0.6f);
        Assert.That(buttons.IsActive);
    }

    [Test]
    public void The_bot_arms_a_balcony_as_far_as_it_can_pay()
    {
        var cannon = DefendConfig.Instance.GetAmmunitionInfoByID(CannonIds.NewYear)!;
        // The hero gets the price of the cannon and of its first upgrade and nothing beyond that,
        // so the second upgrade below must fail for want of materials.
        game.NewRun().WithRadioSilence().LivingAtLevel(6).AbleToPay([.. cannon.makeId, .. cannon.PriceToUpgrade(1)]).EnterSafeHouse();
        var bot = new Bot(game);

        Assert.That(bot.BuildCannon(3, CannonIds.Needle), Is.False, "It needs a larger house");
        Assert.That(bot.BuildCannon(3, cannon.ID));
        Assert.That(bot.UpgradeCannon(3));
        Assert.That(bot.UpgradeCannon(3), Is.False);
    }

    [Test]
    public void Two_orders_within_a_second_leave_one_cannon()
    {
        game.NewRun().LivingAtLevel(3).AbleToPay(Materials).EnterSafeHouse().Step(1.5f);
        new Bot(game).AnswerDialogs();
        var owned = Owned();
        Cannons.BuildCannonReq(platformId: 1, weaponId: 0, isFree: true);
        game.WaitForServer();
        Assert.That(Owned(), Is.EqualTo(owned), "The first one is a present");

        // The upgrade follows as soon as the server has answered the first order, with no time for
        // the first cannon to settle in the scene. Single then fails if two cannons stand there,
        // and the one that is left must have level 2.
        Cannons.CannonUpgradeReq(1);
        game.WaitForServer().Step(2);
        Assert.That(Sight.All<SceneWeaponStuff>().Single().weaponInfo.Level, Is.EqualTo(2));
        Assert.That(Sight.All<CannonInfoItem>(), Has.Count.EqualTo(1));
    }

    private static IEnumerable<int> Counts(IdCount[] price, int more = 0) => price.Select(cost => cost.count + more);

    private static Dictionary<string, int> Owned() =>
        Materials.ToDictionary(cost => cost.id, cost => Sight.Survivor.GetOwnItemNumByMetaId(cost.id));

    /// <summary>
    /// Takes the number behind the slash of a label, so "3/12" gives 12.
    /// </summary>
    [GeneratedRegex(@"/(\d+)")]
    private static partial Regex Needed();
}
