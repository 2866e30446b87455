namespace KeepTheLamp.Tests.Safehouse.Cannons;

public sealed class FiringTests : FiringRange
{
    [TestCase(CannonIds.Hailstorm, 6, 0, 12, TestName = "The gatling fires a whole burst")]
    [TestCase(CannonIds.Hailstorm, 0.5f, 0, 12, TestName = "Nobody is too near for the gatling")]
    [TestCase(CannonIds.Hailstorm, -12, 0, 0, TestName = "Nobody is shot beyond the range")]
    [TestCase(CannonIds.FullStop, -8, 0, 1, TestName = "The gun fires one ball")]
    [TestCase(CannonIds.FullStop, -8, -GlobalConfig.SCENE_ROOM_HEIGHT, 0, TestName = "The gun keeps to its floor")]
    [TestCase(CannonIds.NewYear, 10, 0, 1, TestName = "A rocket comes down on its target")]
    [TestCase(CannonIds.NewYear, -10, -GlobalConfig.SCENE_ROOM_HEIGHT, 1, TestName = "A rocket reaches the floor below")]
    [TestCase(CannonIds.NewYear, 2, 0, 0, TestName = "The launcher is blind up close")]
    [TestCase(CannonIds.Doorman, -2, 0, 1, TestName = "The glove strikes who stands at the door")]
    [TestCase(CannonIds.Needle, -6, 8, 1, TestName = "The bow shoots into the sky")]
    [TestCase(CannonIds.Needle, -6, -GlobalConfig.SCENE_ROOM_HEIGHT, 0, TestName = "The bow does not shoot downwards")]
    public void Shots(string kind, float x, float y, int shots)
    {
        var (cannon, dummy) = (Put(kind), PutDummy(x, y));
        LetFireOnce(cannon);

        var damage = shots * (cannon.weaponCfg.ATK + DFGameMgr.Instance.GetCurrentSafeInfo()!.ATK);
        Assert.That((dummy.Damage, cannon.weaponInfo.damage), Is.EqualTo((damage, damage)));
        Assert.That(cannon.Bullet, Is.EqualTo(cannon.weaponCfg.Max_Bullet - shots));
    }

    [Test]
    public void A_rocket_that_its_animation_sets_off_bursts_once()
    {
        var (dummy, rocket) = (PutDummy(10), new SceneObject("Rocket").AddComponent<RocketBullet>());
        game.Step();
        rocket.ShootWithRange(new HitInfoData { attackValue = 7 }, new Splash(Range: 2, MaxHurtCount: 5, ExplodePrefab: null),
            dummy.Transform.Position, ShootRangeMin: 0, ShootRangeMax: 20);
        rocket.EventHandle();
        rocket.EventHandle();
        Assert.That(dummy.Damage, Is.EqualTo(7));
    }

    [Test]
    public void It_turns_to_the_nearer_one()
    {
        var (cannon, far, near) = (Put(CannonIds.FullStop), PutDummy(-7), PutDummy(5));
        Assert.That(cannon.Transform.Scale.X, Is.Negative, "It stands on the left");

        LetFireOnce(cannon);
        Assert.That((cannon.Transform.Scale.X, near.Damage > 0, far.Damage), Is.EqualTo((1f, true, 0)));
    }

    [Test]
    public void A_blow_at_one_who_is_gone_still_hits_his_neighbour()
    {
        var (cannon, first, second) = (Put(CannonIds.Doorman), PutDummy(2), PutDummy(3.5f));
        game.Step(cannon.weaponCfg.AttackCD + 0.1f);
        first.SceneObject.Destroy();
        game.Step(0.5f);

        Assert.That(second.Damage, Is.Positive);
    }

    [Test]
    public void It_is_silent_when_empty_or_broken_or_by_day()
    {
        var (cannon, dummy) = (Put(CannonIds.FullStop), PutDummy(5));
        cannon.Bullet = 0;
        LetFireOnce(cannon);

        cannon.Bullet = 5;
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        LetFireOnce(cannon);

        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;
        Strike(cannon, 9999);
        LetFireOnce(cannon);
        Assert.That(dummy.Damage, Is.Zero);
    }

    [Test]
    public void The_launcher_shows_as_many_rockets_as_it_has()
    {
        var cannon = Put(CannonIds.NewYear);
        cannon.Bullet = 2;
        PutDummy(8);

        var shown = new List<int>();
        for (var shot = 0; shot < 3; shot++)
        {
            game.Step(shot == 0 ? 2 : cannon.weaponCfg.AttackCD);
            shown.Add(cannon.rocketBones.Count(rocket => rocket.IsActive));
        }
        Assert.That(shown, Is.EqualTo(new[] { 2, 1, 0 }));
    }
}
