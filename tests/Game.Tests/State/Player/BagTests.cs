/*
 * Checks the bag and the places where things are worn: hands, clothes and items ready for use. An
 * item stays in Player.bagList while it is worn, and the place lists point to the same object, so
 * a change to one must be followed by the other. Most tests fill the bag with Carry, wear things
 * with PutOn and then break, remove or reload something. After a restart the places are rebuilt
 * from what the bag's items say about themselves.
 */
namespace KeepTheLamp.Tests.State.Player;

public sealed class BagTests : WithGame
{
    [Test]
    public void Planks_share_an_entry_and_each_bat_has_its_own()
    {
        Carry(Goods.Planks, 3);
        // The sign of the count is ignored, so 3 and -2 make 5. Bats don't stack and take an entry
        // each.
        Carry(Goods.Planks, -2);
        Carry(Goods.Bat, 3);

        Assert.That(Player.bagList.Select(item => (item.metaID, item.num)),
            Is.EqualTo(new[] { (Goods.Planks, 5), (Goods.Bat, 1), (Goods.Bat, 1), (Goods.Bat, 1) }));
        // Five planks at 5 and three bats at 12 weigh 61.
        Assert.That(Player.GetBagItemTotalWeight(), Is.EqualTo(5 * 5 + 3 * 12));
    }

    [Test]
    public void A_weapon_that_breaks_leaves_the_hand()
    {
        var bat = Carry(Goods.Bat, durability: 1);
        PutOn(bat, Player.weaponList, 1);
        Player.selectWeaponIndex = 1;

        // The last use removes the bat from the hand and the bag and resets the selection to -1,
        // with a single notice.
        Assert.That(Heard(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE, () => Player.SubItemDurability(bat)), Is.EqualTo(1));
        Assert.That(Player.selectWeaponIndex, Is.EqualTo(-1));
        Assert.That(Player.weaponList, Is.All.Null);
        Assert.That(Player.bagList, Is.Empty);
        Assert.That(Game.adVo.userWeaponBreak, Is.True);
    }

    /// <summary>
    /// Ten uses stay ten for a bat rebuilt twice and for a special weapon; otherwise one use is
    /// taken.
    /// </summary>
    [TestCase(Goods.Bat, 2, ExpectedResult = 10, TestName = "Rebuilt twice it lasts for ever")]
    [TestCase(Goods.StreetLamp, 0, ExpectedResult = 10, TestName = "So does a special one")]
    [TestCase(Goods.Bat, 1, ExpectedResult = 9, TestName = "Rebuilt once it doesn't")]
    public int Wear(string id, int reformLv)
    {
        var weapon = Carry(id, durability: 10, reformLv: reformLv);
        Player.SubItemDurability(weapon);
        return weapon.durability;
    }

    [Test]
    public void Worn_things_find_their_places_after_a_restart()
    {
        PutOn(Carry(Goods.Bat), Player.weaponList, 1);
        PutOn(Carry(Goods.Cardigan), Player.equipmentList, 2);
        PutOn(Carry(Goods.Cardigan), Player.equipmentList, 0);
        // There is no place 7. After the restart this cardigan must land in a free place, which is
        // 0, as the other one holds 2.
        Player.bagList[2].wearIndex = 7;
        // Points to a hand without a weapon, so the restart must turn it into -1.
        Player.selectWeaponIndex = 2;
        game.Restart();

        Assert.That(Player.weaponList[1]?.metaID, Is.EqualTo(Goods.Bat));
        Assert.That(Player.equipmentList, Is.EqualTo(new[] { Player.bagList[2], null, Player.bagList[1] }));
        Assert.That(Player.selectWeaponIndex, Is.EqualTo(-1), "nothing is in the third hand");
    }

    [Test]
    public void What_was_found_in_the_final_fight_stays_there()
    {
        Carry(Goods.Planks, 2);
        // Both things marked as coming from the airport are worn, so clearing must empty their
        // places as well as the bag.
        PutOn(Carry(Goods.Bread, 3, fromScene: ItemVo.FromAirport), Player.useableItemList, 0);
        PutOn(Carry(Goods.Bat, fromScene: ItemVo.FromAirport), Player.weaponList, 0);
        Player.selectWeaponIndex = 0;
        Player.ClearBagListChangeScene();

        Assert.That(Player.bagList.Single().metaID, Is.EqualTo(Goods.Planks));
        Assert.That(Player.useableItemList.Concat(Player.weaponList), Is.All.Null);
        Assert.That(Player.selectWeaponIndex, Is.EqualTo(-1));
    }

    /// <summary>
    /// Room is the free weight divided by the item's weight, without the fraction: 14 / 5 gives 2.
    /// Twenty planks weigh 100 against a limit of 90, and -10 / 5 gives -2.
    /// </summary>
    [TestCase(5, 0, ExpectedResult = 2)]
    [TestCase(5, 20, ExpectedResult = -2, TestName = "Whoever carries too much already has room for less than nothing")]
    [TestCase(0, 0, ExpectedResult = int.MaxValue, TestName = "What weighs nothing always fits")]
    public int Room(int weight, int carriedPlanks)
    {
        if (carriedPlanks > 0) Carry(Goods.Planks, carriedPlanks);
        Player.property.maxWeight = carriedPlanks > 0 ? 90 : 14;
        return Player.GetCanSwitchItemByVo(new ItemVo { meta = new MetaItem { weight = weight } });
    }

    [Test]
    public void An_item_that_no_table_knows_any_more_does_no_harm()
    {
        LogWatch.Expect("Item0000");
        PutOn(Carry(Goods.Planks), Player.equipmentList, 0);
        // The id is spoiled only after the planks are worn, so the restart meets a worn item
        // without a table row. It stays in the bag, unworn and weightless.
        Player.bagList[0].metaID = "Item0000";
        game.Restart();

        Assert.That(Player.bagList.Single().isWear, Is.False);
        Assert.That(Player.equipmentList, Is.All.Null);
        Assert.That(Player.GetBagItemTotalWeight(), Is.Zero);
    }

    [Test]
    public void A_chest_keeps_gifts_of_a_kind_together()
    {
        var box = Run.storageBox;
        // One and two parcels join into an entry of 3, while each bat keeps its own.
        box.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Parcel, 0), 1);
        box.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Parcel, 0), 2);
        box.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Bat, 0), 1);
        box.AddItemVoNumInChest(ItemVo.GetNewOne(Goods.Bat, 0), 1);

        Assert.That(box.itemVoList.Select(item => item.num), Is.EqualTo(new[] { 3, 1, 1 }));
    }
}
