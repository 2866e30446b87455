/*
 * Checks how things and money are gained, used and paid. PlayerVoHanlder does the work on the bag
 * and the storage box together, and PrestigeItemMgr brings both into line with what the server
 * reports. The tests set up what is owned, make one call and count what is left in each place.
 * Where both places hold something, the order in which they are emptied matters.
 */
namespace KeepTheLamp.Tests.State.Player;

public sealed class PossessionTests : WithGame
{
    [Test]
    public void Eating_three_fills_three_times()
    {
        Player.property.currentHungry = 10;
        // The count may be negative and still means three: each bread fills 40, and one of four is
        // left.
        PlayerVoHanlder.UseItem(Carry(Goods.Bread, 4), -3);

        Assert.That(Player.property.currentHungry, Is.EqualTo(10 + 3 * 40));
        Assert.That(Player.bagList.Single().num, Is.EqualTo(1));
    }

    [Test]
    public void Nobody_uses_more_than_there_is()
    {
        // The messages are announced before the calls that log them.
        LogWatch.Expect("there are only 1");
        LogWatch.Expect("There is no item to use");
        var bread = Carry(Goods.Bread, 1);
        PlayerVoHanlder.UseItem(bread, 2);
        // A request for too much is refused as a whole; the one bread isn't eaten.
        Assert.That(bread.num, Is.EqualTo(1));
        Assert.That(() => PlayerVoHanlder.UseNoDurabilityItem(Goods.Bat, 1), Throws.ArgumentNullException);
    }

    [Test]
    public void Two_parcels_hold_twice_as_much_as_one()
    {
        PlayerVoHanlder.UseItem(Carry(Goods.Parcel, 2), 2);
        // One parcel holds ten rounds, so opening two at once must multiply the contents.
        Assert.That(Player.GetBagNoDurabilityItemNumByMetaID(Goods.PistolRounds), Is.EqualTo(20));
        Assert.That(Player.IsItemInBag(0) || Player.bagList.Exists(item => item.metaID == Goods.Parcel), Is.False);
    }

    /// <summary>
    /// The 100 is a new total and not an addition: 80 becomes 100, not 180, and 120 stays.
    /// </summary>
    [TestCase(120, ExpectedResult = 120, TestName = "A lower total from the server takes nothing")]
    [TestCase(80, ExpectedResult = 100)]
    public int Diamonds(int before)
    {
        Current.Account.diamond = before;
        PlayerVoHanlder.GainDiamond(100);
        return Current.Account.diamond;
    }

    [Test]
    public void Costs_come_out_of_the_bag_first_and_then_out_of_the_box()
    {
        Carry(Goods.Bread, 3);
        Run.storageBox.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Bread, 0), 4);
        // Three come from the bag, which is then empty, and the other two from the four in the
        // box.
        PlayerVoHanlder.SubOwnItem(Goods.Bread, 5);

        Assert.That(Player.bagList, Is.Empty);
        Assert.That(Run.storageBox.itemVoList.Single().num, Is.EqualTo(2));
    }

    [Test]
    public void A_price_takes_the_weapon_that_is_missed_least()
    {
        // Worn, rebuilt twice, plain and stored: one bat for each rule about what goes first.
        Own(level: 0, uses: 30).isWear = true;
        Own(level: 2, uses: 1);
        Own(level: 0, uses: 20);
        Run.storageBox.AddItemVoNumInChest(Own(level: 0, uses: 3), 1);
        // Own puts each bat into the bag first, so the stored one is taken out again, or it would
        // count in both places.
        Player.bagList.RemoveAt(3);

        var left = new List<string>();
        while (Player.GetOwnItemNumByMetaId(Goods.Bat) > 0)
        {
            PlayerVoHanlder.SubOwnItem(Goods.Bat, 1);
            // Sorted by uses, so the text doesn't depend on the order of bag and box.
            left.Add(string.Join(" ", PlayerVoHanlder.GetItemOwnList(Goods.Bat).Select(bat => bat.durability).Order()));
        }
        // Plain bats go first, the one with 3 uses before the one with 20. Then follows the
        // rebuilt one, although it has a single use left, and the worn one goes last.
        Assert.That(left, Is.EqualTo(new[] { "1 20 30", "1 30", "30", "" }));

        ItemVo Own(int level, int uses)
        {
            var bat = Carry(Goods.Bat, reformLv: level);
            bat.durability = uses;
            return bat;
        }
    }

    /// <summary>
    /// Three are in the bag at first. If the server counts 6, three are added in the chosen place.
    /// If it counts 1, the box holds one more, so three of four must go and the bag is emptied
    /// first.
    /// </summary>
    [TestCase(6, true, ExpectedResult = "6 0", TestName = "What is missing comes into the bag")]
    [TestCase(6, false, ExpectedResult = "3 3", TestName = "or into the storage box")]
    [TestCase(1, true, ExpectedResult = "0 1", TestName = "What is too much goes, out of the bag first")]
    public string Goods_that_the_server_counts(int onServer, bool addToBag)
    {
        const string cement = Goods.Cement;
        PlayerVoHanlder.GetPrestigeItem(cement, 3);
        if (onServer == 1) Player.AddPrestigeItemToChest(cement, 1, 0);
        PrestigeItemMgr.Instance.SyncPrestigeItem([new Pb.PrestigeItemInfo { Id = cement, Count = (uint)onServer }], addToBag);

        int In(List<ItemVo> list) => list.Where(item => item.metaID == cement).Sum(item => item.num);
        return $"{In(Player.bagList)} {In(Run.storageBox.itemVoList)}";
    }

    [Test]
    public void Of_special_items_only_those_stay_that_the_server_knows()
    {
        Player.AddItemByOnlyID(onlyID: 1, ItemIds.LighthouseTop, count: 1, reformLv: 0);
        Player.AddItemByOnlyID(onlyID: 2, ItemIds.LighthouseTop, count: 1, reformLv: 0);
        // Item 1 isn't in the answer and disappears, item 2 takes over the level 1, and item 3 is
        // added.
        PrestigeItemMgr.Instance.OnSpecailItemDataRet(
        [
            new SpecialItemInfo { onlyID = 2, metaID = ItemIds.LighthouseTop, count = 1, reformLv = 1 },
            new SpecialItemInfo { onlyID = 3, metaID = Goods.StreetLamp, count = 1 },
        ]);

        Assert.That(Player.bagList.Select(item => (item.onlyID, item.reformLv)), Is.EqualTo(new[] { (2, 1), (3, 0) }));
    }

    [Test]
    public void Poison_can_be_the_end()
    {
        Player.property.currentBlood = 20;
        // The effect takes exactly the 20 that are left, so reaching zero must already count as
        // death, and be told once.
        var deaths =
            Heard(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED, () => PlayerVoHanlder.ChangePlayerPropertyByEffect(ITEM_EFFECT_TYPE.SUB_HP, 20));
        Assert.That(deaths, Is.EqualTo(1));
    }
}
