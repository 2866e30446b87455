using static KeepTheLamp.Tests.Items.BagScreens;
using static KeepTheLamp.Tests.Items.ItemScreens;

namespace KeepTheLamp.Tests.Items;

public sealed class BagDialogTests : LoggedInTest
{
    private static SceneObject Figure => SceneObject.FindAll<WeaponRevealCharactor>().Single(hero => hero.IsActive).SceneObject;

    [SetUp]
    public void Pack() => Packed(game);

    [TestCase(Key.Tab)]
    [TestCase(Key.Escape)]
    public void The_bag_holds_the_clock_until_a_key_closes_it(Key key)
    {
        OpenBag(game);
        Assert.That(Time.Scale, Is.Zero);

        game.Press(key);
        game.Step(0.1f);
        Assert.That((QBDialogManger.Instance.GetOpenUICount(), Time.Scale), Is.EqualTo((0, 1f)));
    }

    [Test]
    public void The_hero_in_the_bag_wears_and_holds_what_is_put_on()
    {
        OpenBag(game);
        var limit = Current.Vitals.maxWeight;
        foreach (var id in new[] { Goods.SchoolBag, Goods.SewingMachine }) Choose(id, Key.Q);

        Assert.That(Current.Vitals.maxWeight, Is.GreaterThan(limit));
        Assert.That(Figure.Find("Skeleton/body1/bag")!.GetComponent<Sprite>()!.image!.Name, Does.Contain(Goods.SchoolBag));
        Assert.That(Figure.Find("Skeleton/weapon")!.Children.Single().Name, Is.EqualTo(Goods.SewingMachine));

        Choose(Goods.SewingMachine, Key.Q);
        Assert.That(Current.Player.selectWeaponIndex, Is.EqualTo(-1));
        Assert.That(Figure.Find("Skeleton/weapon")!.Children, Is.Empty);
    }

    [Test]
    public void When_all_slots_are_full_the_last_one_is_given_up()
    {
        string[] weapons = [Goods.Broom, Goods.SewingMachine, Goods.Knife, Goods.Bat];
        game.Carrying(weapons[2]).Carrying(weapons[3]);

        Wear(weapons);

        Assert.That(Current.Player.weaponList.Select(item => item!.metaID),
            Is.EqualTo(new[] { Goods.Broom, Goods.SewingMachine, weapons[3] }));
        Assert.That(InBag(weapons[2]).isWear, Is.False);
        Assert.That(Current.Player.WeaponInHand!.metaID, Is.EqualTo(Goods.Broom), "only the first went into his hand");
    }

    [Test]
    public void A_slot_offers_what_is_in_it_and_what_lies_unworn_and_the_bag_is_back_the_next_time()
    {
        game.Carrying(Goods.Knife);
        Wear(Goods.Broom, Goods.SewingMachine);
        OpenBag(game);
        game.Tap("BagDialog/Weapon2");
        game.Step(0.4f);

        var offered = game.Find("BagDialog/Panels/Fitting").GetComponentsBelow<PlayerWearableItemCellRender>();
        Assert.That(offered.Select(row => row.demountBtn.IsActive), Is.EquivalentTo(new[] { true, false }));
        game.Tap(offered.Single(row => row.equipmentBtn.IsActive).equipmentBtn);
        Assert.That(Current.Player.weaponList[1]!.metaID, Is.EqualTo(Goods.Knife));

        game.Press(Key.Escape);
        OpenBag(game);
        Assert.That(game.Find("BagDialog/Panels/Bag").Transform.LocalPosition, Is.EqualTo(Vector2.Zero));
    }

    [Test]
    public void The_first_weapon_goes_into_the_hand_whichever_slot_it_is_put_in()
    {
        OpenBag(game);
        game.Tap("BagDialog/Weapon2");
        game.Step(0.4f);

        game.Tap(game.Find("BagDialog/Panels/Fitting").GetComponentBelow<PlayerWearableItemCellRender>()!.equipmentBtn);

        Assert.That(Figure.Find("Skeleton/weapon")!.Children.Single().Name, Is.EqualTo(Current.Player.weaponList[1]!.metaID));
    }

    [TestCase(100, ExpectedResult = 2, TestName = "A hungry hero eats from the bag")]
    [TestCase(0, ExpectedResult = 3, TestName = "A fed one keeps his bread")]
    public int Eat(int hunger)
    {
        Current.Vitals.Refill();
        Current.Vitals.SubHungry(hunger);
        OpenBag(game);
        Choose(Goods.Bread, Key.E);
        return InBag(Goods.Bread).num;
    }

    [Test]
    public void A_gift_with_a_choice_is_spent_only_when_something_is_chosen()
    {
        OpenBag(game);
        Choose(Goods.MailWithAChoice, Key.E);
        game.Press(Key.Escape);
        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.MailWithAChoice), Is.EqualTo(1));

        var offer = MetaItemConfig.instance.GetMetaGiftItemByID(Goods.MailWithAChoice)!.gainItemList[2];
        var before = Current.Player.GetOwnItemNumByMetaId(offer.metaID);
        Choose(Goods.MailWithAChoice, Key.E);
        game.Press(Key.Digit3);

        Assert.That(Current.Player.GetOwnItemNumByMetaId(Goods.MailWithAChoice), Is.Zero);
        Assert.That(Current.Player.GetOwnItemNumByMetaId(offer.metaID), Is.EqualTo(before + offer.num));
        Assert.That((UIMgr.Instance.GetOpenUICount(), UIMgr.Instance.CheckUIIsOpen(nameof(GainItemsUI))), Is.EqualTo((1, true)));

        game.Step(0.4f);
        game.Press(Key.Enter);
        Assert.That(Time.Scale, Is.Zero, "the bag is still open");
    }

    [Test]
    public void On_the_map_the_bag_keeps_the_clock_and_the_first_weapon_goes_into_the_hand()
    {
        game.Enter(GlobalConfig.SCENE_MAP);
        QBDialogManger.Instance.PopDialog(DialogConfig.BagDialog);
        game.Step(0.4f);

        Choose(Goods.SewingMachine, Key.Q);

        Assert.That((Current.Player.WeaponInHand?.metaID, Time.Scale), Is.EqualTo((Goods.SewingMachine, 0f)));
    }

    [Test]
    public void Only_a_hero_who_is_unlocked_takes_over()
    {
        Current.Account.TryToUnlockCharactor(GlobalConfig.CHARACTER_COACH);
        OpenBag(game);
        game.Tap("BagDialog/ChangeRoleBtn");
        game.Step(0.4f);

        game.Press(Key.D);
        game.Press(Key.Enter);
        Assert.That(Current.Run.playerCharacterType, Is.Zero);
        game.WaitFor("OldActivityListUI");

        game.Press(Key.Escape);
        game.Step(0.4f);
        game.Press(Key.D);
        game.Press(Key.Enter);
        game.Step();
        Assert.That(Current.Run.playerCharacterType, Is.EqualTo(GlobalConfig.CHARACTER_COACH));
        Assert.That(Figure.GetComponent<WeaponRevealCharactor>()!.charactorID, Is.EqualTo(GlobalConfig.CHARACTER_COACH));
    }

    [Test]
    public void A_gun_in_the_preview_fires_for_nothing_and_leaves_nothing_behind()
    {
        var preview = UIMgr.Instance.Open<WeaponRevealUI>();
        preview.SetWeaponOld(Goods.SewingMachine, 1);
        game.WaitUntil(() => SceneObject.FindAll<GunBullet>().Count == 3, "A burst", seconds: 2);
        preview.Close();
        game.Step();

        Assert.That(SceneObject.FindAll<GunBullet>(), Is.Empty);
        Assert.That((InBag(Goods.PistolRounds).num, Time.Scale), Is.EqualTo((24, 0f)));
    }

    /// <summary>Taps the item's cell, and presses a key in the details that open.</summary>
    private void Choose(string id, Key action)
    {
        game.Tap(
            game.Find("BagDialog/Panels/Bag").GetComponentsBelow<ItemCellRenderBasic>().First(cell => cell.vo?.metaID == id).SceneObject);
        game.Step(0.4f);
        game.Press(action);
        game.Step(0.4f);
    }
}
