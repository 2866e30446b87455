namespace KeepTheLamp.Tests.Actors.PowerSuit;

public sealed class SuitBlowTests : LoggedInTest
{
    private static MKInfo Suit => IronmanMgr.Instance.GetCurMKInfo()!;

    private static IronPowerVo Power => VoManger.instance.ironManVo.GetPowerVoByCharactor(IronmanMgr.Instance.GetCurIronIndex())!;

    private static IronManInfoItem Gauges => SceneObject.FindAll<IronManInfoItem>().Single();

    [ScreenState]
    public static void IronManInfoItem(LoggedInGame game)
    {
        game.NewRun().EnterEmptyRoom();
        PutOn(game, hero: 0);
        Power.SubPower(180);
    }

    public static void PutOn(LoggedInGame game, int hero)
    {
        Current.Run.playerCharacterType = hero;
        Yard.Player.equipmentList[0] = new ItemVo { metaID = ItemIds.LighthouseTop, durability = 100 };
        Yard.Player.equipmentList[1] = new ItemVo { metaID = ItemIds.LighthouseBottom, durability = 100 };
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
        game.Step(1);
    }

    [Test]
    public void Three_blows_hit_and_cost_what_the_table_says([Range(0, 2)] int hero, [Values(-1, 1)] int side)
    {
        var yard = new Yard(game, hero);
        PutOn(game, hero);
        Yard.Hero.TurnTo(side);
        var zombie = yard.Put(1.3f * side).vo!;
        game.Hold(Key.Space);
        for (var blow = 0; blow < 3; blow++)
        {
            var (blood, power) = (zombie.blood, Power.CurPower);
            game.WaitUntil(() => zombie.blood < blood, $"Blow {blow}", seconds: 2);
            // The strength of the hero's own fists comes on top of the suit's.
            Assert.That((blood - zombie.blood) / Suit.ATK_factor[blow], Is.InRange(Suit.ATK - 1, Suit.ATK + 40));
            Assert.That(power - Power.CurPower, Is.EqualTo(Suit.Power_expend[blow]));
        }
        game.Release(Key.Space);
        game.Step(2);

        Assert.That(Gauges.itemPower.curValueTxt.text, Is.EqualTo($"{Power.CurPower}/"));
        Assert.That(SceneObject.FindAll<LaserBullet>().Where(beam => beam.SceneObject.IsActive), Is.Empty);
        Assert.That(Yard.Hero.Transform.Position.Y, Is.EqualTo(0).Within(0.05));
    }

    [Test]
    public void A_pause_begins_the_blows_anew_and_an_empty_suit_leaves_him_his_fists()
    {
        var yard = new Yard(game);
        PutOn(game, hero: 0);
        for (var blow = 0; blow < 3; blow++, game.Step(Suit.atkCD3 + 0.1f)) game.Press(Key.Space);
        Assert.That(Suit.power - Power.CurPower, Is.EqualTo(3 * Suit.Power_expend[0]));

        Power.SubPower(Suit.power);
        var zombie = yard.Put(1).vo!;
        game.Hold(Key.Space);
        game.WaitUntil(() => zombie.blood < zombie.maxBlood);
        Assert.That(zombie.maxBlood - zombie.blood, Is.LessThan(Suit.ATK));
        Assert.That(Gauges.itemPower.SceneObject.IsActive, Is.False);
    }

    [Test]
    public void Its_after_images_stay_behind_him_and_none_of_it_follows_him_into_the_story()
    {
        _ = new Yard(game);
        PutOn(game, hero: 0);
        game.Hold(Key.D);
        game.Step(0.5f);
        game.Release(Key.D);
        var images = SceneObject.FindAll<SortingGroup>().Where(group => group.SceneObject.Name == "Phantom").Select(group => group.order);
        Assert.That(images, Is.Not.Empty.And.All.LessThan(Yard.Hero.SceneObject.GetComponentBelow<SortingGroup>()!.order));

        game.EnterStory();
        Assert.That(IronmanMgr.Instance.GetCurMKInfo(), Is.Null);
    }

    [Test]
    public void It_is_faster_and_feeds_his_gun_until_he_takes_it_off()
    {
        var yard = new Yard(game);
        PutOn(game, hero: 0);
        yard.Arm(Goods.RedGirlsPistol, rounds: 5);
        game.Press(Key.Space);
        game.Step(1);
        Assert.That(Yard.Hero.speedMultiple, Is.EqualTo(1 + Suit.SPEED / 100f).Within(0.001));
        Assert.That((Gauges.itemPower.SceneObject.IsActive, Gauges.itemBullet.SceneObject.IsActive), Is.EqualTo((false, true)));
        Assert.That(Gauges.itemBullet.curValueTxt.text, Is.EqualTo($"{Suit.store - Suit.pistol}/"));

        Yard.Player.equipmentList[0] = null;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
        Assert.That((Yard.Hero.speedMultiple, Gauges.itemBullet.SceneObject.IsActive), Is.EqualTo((1f, false)));
    }
}
