/*
 * Plays repairs, upgrades, crafting, cooking and sleep at home through windows and keys, and
 * checks what they cost. Apart from the rounding test and the one about a house without room, each
 * test starts from Stocked and EnterSafeHouse, lets the bot open a window or do the work, and
 * compares Possessions or Owned before and after. PayAsShown ties the price on a window to the key
 * that pays it and to a condition that tells when the work is done.
 */
using KeepTheLamp.Tests.Playthrough;
using static KeepTheLamp.Tests.Playthrough.Housekeeping;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Safehouse;

public sealed class WorkshopTests : ChoreTest
{
    /// <summary>
    /// As a float, 0.15 is slightly too large, so 100 times it lands just above 15 and a plain
    /// ceiling would give 16. A real fraction still goes up: 10 times 0.15 is 1.5 and costs 2.
    /// </summary>
    [TestCase(100, 0.15f, ExpectedResult = 15)]
    [TestCase(10, 0.15f, ExpectedResult = 2)]
    [TestCase(5, 1.2f, ExpectedResult = 6)]
    public int A_share_is_rounded_up_and_no_further(int amount, float factor) => WorkPrice.Share(amount, factor);

    [Test]
    public void A_day_of_housekeeping_is_still_there_after_a_restart()
    {
        Stocked(game).EnterSafeHouse();

        Assert.That(new[] { Bench, Kitchen, Bed }.All(bot.Improve), "repairs");
        Assert.That(bot.Make(Goods.Bat) && bot.Make(Goods.BakedPotatoes), "crafts and cooks");
        // Energy and clock are read before he sleeps, as both checks below measure from that
        // moment.
        var (tired, evening) = (Vitals.currentEnergy, Run.date.secondFromStart);
        Assert.That(bot.Sleep(0), "sleeps");
        Assert.That(Vitals.currentEnergy, Is.GreaterThan(tired));
        // The time is in seconds and counted from before the sleep, so the 6 to 7 hours include
        // the sleep itself.
        Assert.That(Survivor.GetBuffVoByID(GlobalConfig.BUFF_ID_NO_SLEEP)!.finishTime - evening,
            Is.InRange(6 * GameDateTime.HOUS_SECOND, 7 * GameDateTime.HOUS_SECOND));
        Assert.That(bot.Sleep(0), Is.False, "sleeps twice in a row");

        var before = Possessions;
        game.CloseAndContinue();
        Assert.That(Possessions, Is.EquivalentTo(before));
        Assert.That(new[] { Bench, Kitchen, Bed }.Select(Run.GetWorkshopLevelByType), Is.All.EqualTo(1));
    }

    [Test]
    public void Improving_and_repairing_take_what_they_show()
    {
        Stocked(game, houseLevel: 3).EnterSafeHouse();
        var level = Run.toolWorkshopLevel;
        PayAsShown(bot.Open<ToolWorkshopDialog>(Workshop(Bench)).levelupPrice, Key.U, () => Run.toolWorkshopLevel == level + 1);

        // The flag is true for breaking as well as for repairing; the state that goes with it
        // decides which. Here it sets the bench up for the repair below, which must bring back the
        // improved level and not the first one.
        PrestigeItemMgr.Instance.WorkShopUpgradeReq(Bench, isBreakOrFix: true, brokeState: PrestigeItemMgr.Broken);
        game.WaitForServer();
        var wood = Owned(Goods.Planks);
        PayAsShown(bot.Open<FixWorkshopDialog>(Workshop(Bench)).priceView, Key.Enter, () => Run.toolWorkshopLevel == level + 1);
        Assert.That(wood - Owned(Goods.Planks), Is.EqualTo(1), "A repair takes a share only");
    }

    [Test]
    public void A_workshop_that_the_house_has_no_room_for_says_so_before_the_player_tries()
    {
        ChoreScreens.BedWorkShopDialog_no_room(game);
        var dialog = All<BedWorkshopDialog>()[0];
        Assert.That(dialog.levelupBtn.interactable, Is.False);
        Assert.That(dialog.workshopDestTF.text, Does.Contain("Enlarge the house first"));
    }

    [Test]
    public void The_first_level_and_a_recipe_in_a_hard_run_take_what_they_show()
    {
        Stocked(game).Carrying(Goods.Planks, 5).EnterSafeHouse();
        PayAsShown(bot.Open<FixWorkshopDialog>(Workshop(Bench)).priceView, Key.Enter, () => Run.toolWorkshopLevel == 1);

        (Run.weaponSubTypeCostPercent, Run.energyCostPercent, Run.skillToolWorkShopDoublePercent) = (1.5f, 1.3f, 101);
        // The factors are set before the recipe is looked up, so the card shows the price of a
        // hard run. A doubling chance of 101 percent takes luck out of it: one job must give two
        // bats for five planks.
        bot.LookUp(Goods.Bat);
        var wood = Owned(Goods.Planks);
        PayAsShown(All<ToolWorkshopDialog>()[0].recipeCard.priceView, Key.Enter, () => Owned(Goods.Bat) > 0);
        Assert.That((wood - Owned(Goods.Planks), Owned(Goods.Bat)), Is.EqualTo((5, 2)));
    }

    [Test]
    public void A_recipe_asks_before_it_takes_what_is_at_hand()
    {
        Stocked(game, houseLevel: 10).Carrying(Goods.Broom).Carrying(Goods.Knife).EnterSafeHouse();
        (Run.toolWorkshopLevel, Vitals.currentEnergy) = (4, Vitals.maxEnergy);
        // Puts the knife on, while the broom stays in the bag. The question below must therefore
        // name the knife only, though the recipe uses up both.
        QuillBoxFacade.NOTIFY.Broadcast(
            NotifyConfig.BAG_DIALOG_CLICK_ITEM_CELLRENDER_CHANNGE_WEAR, Bag.Single(item => item.metaID == Goods.Knife));
        bot.LookUp(Goods.KnifeOnAMop);

        game.Press(Key.Enter);
        game.Step(0.5f);
        var question = TopWindow!.GetComponent<CommonMsgDialog>()!;
        var texts = QuillBoxFacade.I18N;
        Assert.That(question.msgTF.text, Does.Contain(texts.NameOf(Goods.Knife)).And.Not.Contain(texts.NameOf(Goods.Broom)));
        // Escape declines, and three seconds are enough to show that no work has started behind
        // the closed question.
        game.Press(Key.Escape);
        game.Step(3);
        Assert.That(Owned(Goods.KnifeOnAMop), Is.Zero);

        // The first Enter asks again, the second one agrees, and then the work takes its time.
        game.Press(Key.Enter);
        game.Step(1);
        game.Press(Key.Enter);
        game.WaitUntil(() => Owned(Goods.KnifeOnAMop) == 1, "The work");
        Assert.That((Owned(Goods.Knife), Owned(Goods.Broom)), Is.EqualTo((0, 0)));
    }

    [Test]
    public void What_is_locked_or_too_dear_or_too_big_for_the_house_takes_nothing()
    {
        Stocked(game).EnterSafeHouse();
        bot.Improve(Bench);
        // Counted after the first improvement, which costs planks itself.
        var wood = Owned(Goods.Planks);

        Assert.That(bot.Make(Goods.Axe), Is.False, "An axe needs a better bench");
        Assert.That(bot.Improve(Bench), Is.False, "The house is too small");
        // Lowered last, so that tiredness can't be the reason for the two refusals above.
        Vitals.currentEnergy = 1;
        Assert.That(bot.Make(Goods.Bat), Is.False, "He is too tired");
        Assert.That(Owned(Goods.Planks), Is.EqualTo(wood));
    }

    [Test]
    public void Work_that_is_cut_short_takes_nothing()
    {
        Stocked(game, houseLevel: 2).EnterSafeHouse();
        bot.LookUp(Goods.Bat);
        var before = Possessions;
        // One second later the work is still going on. Escape must not close the window then, and
        // closing the game in the middle must leave the stock as it was before Enter.
        game.Press(Key.Enter);
        game.Step(1);
        game.Press(Key.Escape);
        Assert.That(IsOpen(DialogConfig.ToolWorkShopDialog), "No key is heard while he works");

        game.CloseAndContinue();
        Assert.That(Possessions, Is.EquivalentTo(before));
    }
}
