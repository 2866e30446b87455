namespace KeepTheLamp.Tests.Actors.Thrown;

public sealed class ThrownThingTests : LoggedInTest
{
    private static int Lost(ZombieObjectHolder zombie) => zombie.vo!.maxBlood - zombie.vo.blood;

    private static List<Component> Leftovers => [.. SceneObject.FindAll<Component>().Where(thing =>
        thing.IsActive && thing is IThrowableObject or MolotovFire or MolotovBulletGroup or SelfDestoryable)];

    [TestCase(Goods.Grenade, 4, 160, 160, 5)]
    [TestCase(Goods.FireBottle, 4, 60, 180, 8)]
    [TestCase(Goods.BoardOfNails, 1.4f, 250, 250, 18)]
    [TestCase(Goods.GlowStick, 5, 0, 0, 63)]
    public void It_hurts_the_dead_where_it_lands_and_is_gone_in_time(string item, float x, int least, int most, float seconds)
    {
        var yard = new Yard(game);
        var (near, far) = (yard.Put(x), yard.Put(10));
        var blood = Yard.Player.property.currentBlood;
        Throw(item);
        game.Step(seconds);

        Assert.That(Lost(near), Is.InRange(least, most));
        Assert.That((Lost(far), Yard.Player.property.currentBlood), Is.EqualTo((0, blood)));
        Assert.That(Leftovers, Is.Empty);
    }

    [Test]
    public void It_hits_the_dead_who_come_walking(
        [Values(Goods.Grenade, Goods.FireBottle)] string item, [Values(ActorIds.Neighbour, ActorIds.Jogger)] string kind)
    {
        foreach (var distance in new[] { 1.5f, 3, 4.5f, 6 })
        {
            var zombie = new Yard(game).Put(distance, isAwake: true, kind: kind);
            zombie.Hunt();
            Throw(item);
            game.Step(2.5f);
            Assert.That(Lost(zombie), Is.GreaterThan(0), $"{distance} away");
        }
    }

    [TestCase(Goods.Grenade)]
    [TestCase(Goods.FireBottle)]
    [TestCase(Goods.GlowStick)]
    [TestCase(Goods.BossFlare)]
    public void Nothing_of_it_follows_him_out_of_the_scene(string item)
    {
        game.NewRun();
        if (item == Goods.BossFlare) StandBeforeTheDoor();
        else game.EnterEmptyRoom().Step(0.5f);
        Throw(item);
        game.Step(1.6f);
        Assert.That(Leftovers, Is.Not.Empty);

        game.EnterEmptyRoom().Step(0.5f);
        Assert.That((Leftovers.Count, GameVariable.isOnCameraEffect), Is.EqualTo((0, false)));
    }

    [TestCase(Goods.Grenade, 3)]
    [TestCase(Goods.FireBottle, 0.6f)]
    public void In_the_story_mode_it_grows_with_the_hero_and_goes_through_armour(string item, float factor)
    {
        var zombie = new Yard(game, mode: GlobalConfig.MODE_STORY).Put(5);
        zombie.entityInfo = new ZombiesInfo { DEF = 10_000 };
        var thing = Resources.Load<ObjectTemplate>("Prefab/Item/" + item)!.Copy(localPosition: new Vector2(5, 0.5f));
        thing.GetComponent<IThrowableObject>()!.thrower = Yard.Hero.SceneObject;
        game.WaitUntil(() => Lost(zombie) > 0, "A hit");

        Assert.That(Lost(zombie), Is.GreaterThan(1).And.EqualTo(Utile.RoundToInt(Current.Hero.Attack * factor)));
    }

    [Test]
    public void Drops_that_are_used_again_burn_as_widely_as_new_ones()
    {
        new Yard(game);
        for (var i = 0; i < 2; i++)
        {
            Throw(Goods.FireBottle);
            game.Step(3);
            var places = Leftovers.OfType<MolotovFire>().Select(fire => fire.Transform.Position.X).ToList();
            Assert.That(places, Has.Count.EqualTo(5));
            Assert.That(places.Max() - places.Min(), Is.InRange(3, 4.5));
            game.Step(5);
        }
    }

    [Test]
    public void A_rocket_sets_fire_to_the_floor()
    {
        var yard = new Yard(game);
        yard.Put(5);
        yard.Arm(Goods.RocketLauncher);
        game.Press(Key.Space);
        game.Step(1.5f);

        Assert.That(Leftovers.OfType<MolotovFire>().Count(), Is.EqualTo(5));
    }

    [Test]
    public void Nails_are_still_there_on_the_next_visit_with_what_is_left_of_them()
    {
        game.NewRun().EnterEmptyRoom().Step(0.5f);
        Throw(Goods.BoardOfNails);
        game.Step(2);
        var place = SceneObject.FindAll<ThrowableItemStab>().Single().Transform.Position;
        var building = Current.Building!;
        building.allActiveCreateStuffList.OfType<ThrowableBlockVo>().Single().blood = 1;

        game.Enter(building).Step(0.5f);
        var zombie = CorridorTest.Put(ActorIds.RemovalMan, place.X, place.Y + 0.1f);
        game.Step(1.2f);

        Assert.That(Lost(zombie), Is.EqualTo(25));
        Assert.That(building.allActiveCreateStuffList.OfType<ThrowableBlockVo>(), Is.Empty);
    }

    [TestCase(0, ExpectedResult = 1, TestName = "The first flare brings a boss")]
    [TestCase(5, ExpectedResult = 0, TestName = "The sixth flare is a dud")]
    public int After_a_flare_he_has_his_controls_back(int earlier)
    {
        game.NewRun();
        StandBeforeTheDoor();
        Current.Run.forceCallBossTime = earlier;
        var (size, x) = (Camera.Main!.size, Yard.X);
        Throw(Goods.BossFlare);
        game.Step(12);
        game.Hold(Key.A);
        game.Step(0.5f);

        Assert.That((Camera.Main.size, Yard.X < x - 1), Is.EqualTo((size, true)));
        return Current.Map.bossList.Count;
    }

    [Test]
    public void Keys_do_nothing_during_the_flare_and_one_that_was_let_go_is_forgotten()
    {
        game.NewRun();
        StandBeforeTheDoor();
        Yard.KeepAtHand(Goods.BossFlare, 2);
        game.Step();
        game.Press(Key.Digit5);
        game.Hold(Key.D);
        game.Step(1.5f);
        game.Release(Key.D);
        var x = Yard.X;
        foreach (var key in new[] { Key.Digit5, Key.Tab, Key.Escape }) game.Press(key);
        game.Step(12);

        Assert.That(Yard.X, Is.EqualTo(x).Within(0.5));
        Assert.That((Current.Run.forceCallBossTime, Playthrough.Sight.TopWindow == null), Is.EqualTo((1, true)));
    }

    [Test]
    public void His_death_ends_the_flare()
    {
        game.NewRun();
        StandBeforeTheDoor();
        Throw(Goods.BossFlare);
        game.Step(3);
        Yard.Hero.OnReceiveHitInfo(new HitInfoData { attackValue = 10_000 });
        game.Step(1);

        Assert.That((SceneObject.FindAll<ThrowableItemCallBoss>().Count, GameVariable.isOnCameraEffect), Is.EqualTo((0, false)));
    }

    [Test]
    public void A_flare_whose_show_is_cut_short_has_still_called_the_boss()
    {
        game.NewRun();
        StandBeforeTheDoor();
        Throw(Goods.BossFlare);
        game.Step(1.6f);
        game.CloseAndContinue();

        Assert.That((Current.Map.bossList.Count, Current.Player.GetOwnItemNumByMetaId(Goods.BossFlare)), Is.EqualTo((1, 0)));
    }

    [TestCase("elsewhere")]
    [TestCase("indoors")]
    [TestCase("with a boss there")]
    public void A_flare_stays_in_the_bag(string place)
    {
        game.NewRun();
        if (place == "elsewhere") game.EnterEmptyRoom().Step(0.5f);
        else StandBeforeTheDoor();
        if (place == "indoors") game.PutHeroAt(Modes.Defence.Nights.LeftEndOfHouse + new Vector2(3, 0.5f));
        if (place == "with a boss there") CorridorTest.Put(ActorIds.Dustman, Yard.X + 8, Yard.Hero.Transform.Position.Y);
        Throw(Goods.BossFlare);
        game.Step(1);

        Assert.That((Current.Player.GetOwnItemNumByMetaId(Goods.BossFlare), Current.Run.forceCallBossTime), Is.EqualTo((1, 0)));
    }

    private void StandBeforeTheDoor()
    {
        game.EnterSafeHouse();
        game.PutHeroAt(Modes.Defence.Nights.RightEndOfHouse + new Vector2(3, 0.5f)).Step(0.5f);
    }

    private void Throw(string item)
    {
        Yard.KeepAtHand(item, 1);
        game.Step();
        game.Press(Key.Digit5);
    }
}
