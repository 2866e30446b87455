/*
 * Plays the rebuilding of a weapon at the old man's table and compares bag, price and reform level
 * before and after. AtTheTable packs a bat and some files, enters the safe house and shows the bat
 * to the old man, which brings up ReformUI. Enter then asks for the rebuild, and WaitForServer has
 * to run before the result is checked. The last test needs no table: it sends the server a request
 * for special weapons and looks at the entries that arrive in the bag.
 */
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Playthrough;
using KeepTheLamp.Tests.Safehouse;
using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Items;

public sealed class ReformTests : ChoreTest
{
    private const int OldMansHouse = 10;

    private static int Level => ReformDataMgr.Instance.GetReformLevelByMetaId(Goods.Bat);

    private static IEnumerable<int> Bats => Bag.Where(item => item.metaID == Goods.Bat).Select(item => (int)item.reformLv);

    [Test]
    public void A_bat_is_rebuilt_twice_for_the_price_shown_and_stays_so()
    {
        AtTheTable(files: 4);
        // Read before Enter is pressed, while the icons still show the price of the first step.
        var shown = Shown(All<ReformUI>()[0].materials.Select(place => place.GetComponentBelow<ItemIcon>()!));
        var before = Possessions;
        game.Press(Key.Enter);
        game.WaitForServer();

        Assert.That(IsOpen(nameof(ReformSuccesstUI)));
        Assert.That(Bats, Is.EqualTo(new[] { 1 }));
        // The price names a bat as well, but one bat goes and a rebuilt one comes, so by number
        // only the other materials are missing.
        Assert.That(GoneSince(before), Is.EquivalentTo(shown.Where(cost => cost.Key != Goods.Bat)));

        // The second step starts from a game that was closed and continued, so level 1 must have
        // been saved. Both steps together use up the four files.
        game.CloseAndContinue().EnterSafeHouse();
        Assert.That(bot.Reform(Goods.Bat));
        Assert.That(Bats, Is.EqualTo(new[] { 2 }));
        Assert.That((Owned(Goods.GoodFile), ReformDataMgr.Instance.CheckItemCanReform(Goods.Bat)), Is.EqualTo((0, false)));
    }

    [Test]
    public void The_weapon_at_hand_comes_back_better_and_the_wreck_in_the_bag_pays_for_it()
    {
        AtTheTable(files: 4);
        var (wreck, atHand) = (Bag.Single(item => item.metaID == Goods.Bat), ItemVo.GetNewOne(Goods.Bat, 0));
        (wreck.durability, atHand.num) = (2, 1);
        // The weapon and uses both get a quarter of the new weapon's durability. Three quarters
        // are then worn, so the cover stands near 0.75 and passes the limit of 0.7.
        var uses = atHand.durability /= 4;
        Survivor.bagList.Add(atHand);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.BAG_DIALOG_CLICK_ITEM_CELLRENDER_CHANNGE_WEAR, atHand);
        var slot = All<WeaponBtn>().Single(button => button.weaponIndex == 0);
        Assert.That(slot.durableCover.fillAmount, Is.GreaterThan(0.7f));

        game.Press(Key.Enter);
        game.WaitForServer();

        Assert.That((Survivor.WeaponInHand, atHand.reformLv, slot.durableCover.fillAmount), Is.EqualTo((atHand, 1, 0f)));
        // The bat with 2 uses left is gone. The plain one that remains has the uses which the
        // weapon in hand had before, and the weapon in hand is now at level 1.
        Assert.That(Bag.Where(item => item.metaID == Goods.Bat).Select(item => (item.reformLv, item.durability)),
            Is.EquivalentTo(new[] { (1, atHand.durability), (0, uses) }));
    }

    [Test]
    public void For_the_second_time_a_plain_bat_will_do_and_is_the_one_that_goes()
    {
        AtTheTable(files: 4);
        game.Press(Key.Enter);
        game.WaitForServer();
        game.CloseAndContinue().Carrying(Goods.Bat).EnterSafeHouse();
        bot.ShowToOldMan(Goods.Bat);

        var price = All<ReformUI>()[0].materials[0].GetComponentBelow<ItemIcon>()!;
        Assert.That(price.label.text, Does.Contain("2"));
        game.Tap(price.bg.SceneObject);
        Assert.That(All<ItemDetailUI>()[0].title.text, Is.EqualTo(QuillBoxFacade.I18N.NameOf(Goods.Bat)));
        game.Press(Key.Escape);
        game.Step(0.5f);
        game.Press(Key.Enter);
        game.WaitForServer();

        // Of the level 1 bat and the plain one, the plain one was spent: had the rebuilt one gone,
        // the levels would be 0 and 2.
        Assert.That(Bats, Is.EquivalentTo(new[] { 1, 2 }));
    }

    [Test]
    public void A_refusal_takes_nothing()
    {
        AtTheTable(files: 1);
        // Only the server's list is emptied. The client's bag still holds the bat, so the request
        // is made and the refusal has to come from the server.
        game.Server.The<PrestigeItems>().items.Clear();
        var before = Possessions;
        game.Press(Key.Enter);
        game.WaitForServer();

        Assert.That(Possessions, Is.EquivalentTo(before));
        Assert.That(Level, Is.Zero);
    }

    [Test]
    public void Special_weapons_are_told_piece_by_piece()
    {
        game.NewRun();
        // One request with a count of 3 has to become three entries with an onlyID each, not one
        // stack of 3.
        ServerDataMgr.Instance.OnAddSpecialItemRequest(
            [new SpecialItemInfo { metaID = Goods.StreetLamp, count = 3, addType = GainOrLoss.Gained }]);
        game.WaitForServer();

        Assert.That(Bag.Where(item => item.metaID == Goods.StreetLamp).Select(item => item.onlyID), Is.Unique.And.Exactly(3).Items);
    }

    private void AtTheTable(int files)
    {
        Stocked(game, OldMansHouse).Carrying(Goods.Bat).AbleToPay([new IdCount { id = Goods.GoodFile, count = files }]).EnterSafeHouse();
        game.PutHeroAt(All<OldManStuff>()[0].Transform.Position + new Vector2(3, 0));
        bot.ShowToOldMan(Goods.Bat);
    }
}
