using KeepTheLamp.Tests.Items;
using static KeepTheLamp.Tests.Modes.Defence.Nights;

namespace KeepTheLamp.Tests.Modes.Defence;

public sealed class SupplyTests : LoggedInTest
{
    /// <summary>How many shells for the gun the hero takes from a heap at once.</summary>
    private const int ArmfulOfShells = 36;

    private static string Carried =>
        string.Join(", ", Night.pickUpList.Where(slot => slot.metaID != "").Select(slot => $"{slot.metaID} {slot.count}"));

    [Test]
    public void He_carries_two_kinds_and_no_more_of_each_than_he_can()
    {
        game.BeforeNight(1).EnterNight();
        for (var armful = 0; armful < 3; armful++) Night.AddPickUpItem(Goods.SpareParts, isBullet: false);
        Night.AddPickUpItem(Goods.FullStops, isBullet: true);
        Assert.That(Carried, Is.EqualTo($"{Goods.FullStops} {ArmfulOfShells}, {Goods.SpareParts} 12"));

        Night.AddPickUpItem(Goods.Grease, isBullet: false);
        Assert.That(Carried, Is.EqualTo($"{Goods.Grease} 6, {Goods.FullStops} {ArmfulOfShells}"));

        Night.SubPickUpItem(Goods.Grease, isBullet: false, 6);
        game.Step(1f);
        Assert.That(Carried, Is.EqualTo($"{Goods.FullStops} {ArmfulOfShells}"));
        Assert.That(SceneObject.FindAll<PickUpItemView>().Single().countTxt.text, Is.EqualTo("36/72"));
    }

    [Test]
    public void With_full_arms_he_takes_no_weapon_by_way_of_its_slot_in_the_bag()
    {
        game.BeforeNight(1).Carrying(Goods.Bat).EnterNight();
        Night.AddPickUpItem(Goods.SpareParts, isBullet: false);
        game.Press(Key.Tab);
        game.Step(0.5f);
        var slot = SceneObject.FindAll<PlayerWearItem>().Last(place => place.weraType == MetaItem.ITEM_WEAR_TYPE.WEAPON);
        var bat = Current.Player.bagList.Last(item => item.metaID == Goods.Bat);
        QuillBoxFacade.NOTIFY.Broadcast<PlayerWearItem, ItemVo?>(NotifyConfig.BAG_DIALOG_CLICK_CHANGE_WEAR_ITEM, slot, bat);

        Assert.That((slot.GetItemVo() == bat, Current.Player.WeaponInHand), Is.EqualTo((false, (ItemVo?)null)));
    }

    [Test]
    public void His_fist_drops_the_load_and_frees_his_hands()
    {
        game.BeforeNight(1).Carrying(Goods.Bat).EnterNight();
        BagScreens.Wear(Goods.Bat);
        Night.AddPickUpItem(Goods.Grease, isBullet: false);
        game.Press(Key.Digit2);
        Assert.That((Carried, Current.Player.WeaponInHand), Is.EqualTo(($"{Goods.Grease} 6", (ItemVo?)null)));

        game.Press(Key.Digit1);
        game.Press(Key.Digit2);
        Assert.That((Carried, Current.Player.WeaponInHand?.metaID), Is.EqualTo(("", Goods.Bat)));
    }

    [Test]
    public void The_last_of_the_load_delivered_he_takes_up_his_weapon_again()
    {
        game.BeforeNight(1).Carrying(Goods.Bat).EnterNight();
        BagScreens.Wear(Goods.Bat);
        game.Press(Key.Digit2);
        Night.AddPickUpItem(Goods.Grease, isBullet: false);
        Night.AddPickUpItem(Goods.SpareParts, isBullet: false);
        Night.SubPickUpItem(Goods.Grease, isBullet: false, 6);
        Assert.That(Current.Player.WeaponInHand, Is.Null);

        Night.SubPickUpItem(Goods.SpareParts, isBullet: false, 6);
        Assert.That(Current.Player.WeaponInHand?.metaID, Is.EqualTo(Goods.Bat));
    }

    [TestCase("won", TestName = "With the night won, the hero drops his load and draws his weapon")]
    [TestCase("left", TestName = "Back from a night in the middle of his work, the hero has his weapon in hand")]
    [TestCase("closed", TestName = "Closing the game in the middle of the work costs the hero no weapon")]
    public void Weapon_after_the_night(string end)
    {
        game.BeforeNight(1).Carrying(Goods.Bat).EnterNight();
        BagScreens.Wear(Goods.Bat);
        game.Press(Key.Digit2);
        Night.AddPickUpItem(Goods.Grease, isBullet: false);
        if (end == "won") game.WinTheNight();
        else if (end == "closed")
        {
            VoManger.instance.Save();
            game.CloseAndContinue();
        }
        else
        {
            Night.ExitDFGame();
            game.WaitUntil(Tools.Instance.CheckIsSafeHouseScene, "Home");
        }

        Assert.That(Current.Player.WeaponInHand?.metaID, Is.EqualTo(Goods.Bat));
    }

    [Test]
    public void The_fire_button_hands_over_both_kinds_at_once_and_then_is_his_again()
    {
        game.BeforeNight(1).EnterNight();
        var cannon = SceneObject.FindAll<SceneWeaponStuff>().Single(cannon => cannon.platformId == 2);
        var fire = SceneObject.FindAll<MainFightControlUI>().Single().rockerFire.SceneObject;
        cannon.OnReceiveHitInfo(new HitInfoData { attackValue = cannon.Hp });
        cannon.Bullet = 0;
        Night.AddPickUpItem(Goods.SpareParts, isBullet: false);
        Night.SubPickUpItem(Goods.SpareParts, isBullet: false, 2);
        Night.AddPickUpItem(Goods.FullStops, isBullet: true);
        Night.SubPickUpItem(Goods.FullStops, isBullet: true, ArmfulOfShells - cannon.weaponInfo.maxBullet);
        Assert.That((fire.IsActive, Night.RefusesWeapon()), Is.EqualTo((false, true)));

        game.PutHeroAt(cannon.Transform.Position - Vector2.UnitX).Step(1f);
        game.Press(Key.Space);
        game.Step(0.2f);
        Assert.That((cannon.Bullet, Carried, fire.IsActive), Is.EqualTo((cannon.weaponInfo.maxBullet, "", true)));
    }
}
