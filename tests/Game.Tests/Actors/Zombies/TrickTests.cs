using KeepTheLamp.Tests.Modes.Fights;

namespace KeepTheLamp.Tests.Actors.Zombies;

/// <summary>The real hero against zombies that do more than bite.</summary>
public sealed class TrickTests : LoggedInTest
{
    private Yard yard;

    private static PlayerProperty Hero => Yard.Player.property;

    private static int Lost => (int)(Hero.maxBlood - Hero.currentBlood);

    private static List<ZombieObjectHolder> Zombies => SceneObject.FindAll<ZombieObjectHolder>();

    [SetUp]
    public void StandInTheYard()
    {
        yard = new Yard(game);
        Current.Run.date.day = 5;
    }

    [Test]
    public void Every_kind_hurts_the_hero_and_falls_to_his_fists()
    {
        foreach (var row in MetaActorConfig.instance.actorList.Where(row => !row.ID.StartsWith("NPC")))
        {
            Hero.currentBlood = Hero.maxBlood;
            var zombie = CorridorTest.Put(row.ID, Yard.X + 1.2f);
            zombie.Hunt();
            game.WaitUntil(() => Lost > 0, $"A blow of {row.ID}", seconds: 10);
            if (zombie == null) continue;

            zombie.vo!.blood = 1;
            game.Tap(zombie.SceneObject);
            game.WaitUntil(() => zombie == null, $"The end of {row.ID}", seconds: 10);
            SceneObject.FindAll<SceneZombieDiedChest>().ForEach(body => body.SceneObject.Destroy());
            SceneObject.FindAll<ActiveSceneMissionItem>().ForEach(find => find.SceneObject.Destroy());
        }
    }

    [TestCase(ActorIds.Dustman, $"{ActorIds.Rat} {ActorIds.Cat} {ActorIds.Goose}", 2, 2)]
    [TestCase(ActorIds.Dustman + ActorIds.Again, $"{ActorIds.Rat} {ActorIds.Cat} {ActorIds.Goose}", 2, 2)]
    [TestCase(ActorIds.OrganGrinder, ActorIds.Monkey, 1, 1)]
    [TestCase(ActorIds.OrganGrinder + ActorIds.Again, ActorIds.Monkey, 1, 1)]
    [TestCase(ActorIds.HeadChef, $"{ActorIds.Waiter} {ActorIds.Dishwasher} {ActorIds.PastryCook}", 3, 4)]
    [TestCase(ActorIds.HeadChef + ActorIds.Again, $"{ActorIds.Waiter} {ActorIds.Dishwasher} {ActorIds.PastryCook}", 3, 4)]
    [TestCase(ActorIds.Biscuit, ActorIds.BiscuitsStray, 1, 1)]
    public void Helpers_come_after_a_warning_and_hurt_him(string kind, string kinds, int least, int most)
    {
        var boss = CorridorTest.Put(kind, 4);
        WaitForState(boss, "Skill");
        game.Step(0.8f);
        Assert.That(Zombies, Has.Count.EqualTo(1));

        game.Step(0.2f);
        boss.SceneObject.Destroy();
        game.Step();
        Assert.That(Zombies.Select(helper => helper.metaID), Is.All.AnyOf(kinds.Split(' ')));
        Assert.That(Zombies, Has.Count.InRange(least, most));
        var lost = Lost;
        game.WaitUntil(() => Lost > lost, "A helper's blow", seconds: 10);
    }

    [TestCase(ActorIds.Dustman)]
    [TestCase(ActorIds.OrganGrinder)]
    public void In_the_story_mode_helpers_have_a_share_of_the_boss(string kind)
    {
        HeroMgr.Instance.HeroEntity = Yard.Hero.SceneObject;
        Modes.Fights.Stages.FightWithoutEnd();
        var boss = CorridorTest.Put(kind, 4);
        boss.entityInfo = new ZombiesInfo { HP = 500, ATK = 10, hp_skill = 0.1f, zombies_skill = 0.5f };
        game.Step();
        boss.GetComponent<ActorAttackProxyBase>()!.SkillAttack(null);
        game.Step(1.2f);

        Assert.That(Zombies.Where(helper => helper != boss).Select(helper => helper.vo!.maxBlood), Is.Not.Empty.And.All.EqualTo(50));
    }

    [Test]
    public void The_chefs_oil_burns_the_hero_and_not_the_chef()
    {
        var chef = CorridorTest.Put(ActorIds.HeadChef, 5);
        game.Step();
        chef.TurnTo(0);
        chef.GetComponent<ChiefAttackProxy>()!.SkillAttack(Yard.Hero);
        Zombies.ForEach(zombie => zombie.GetComponent<BehaviorTree>()!.enabled = false);
        chef.Transform.Position = Vector2.Zero;
        game.Step(7);

        Assert.That(Lost, Is.InRange(25, 75));
        Assert.That(chef.vo!.blood, Is.EqualTo(chef.vo.maxBlood));
    }

    [Test]
    public void The_oil_burns_on_after_the_chef_has_gone()
    {
        var chef = CorridorTest.Put(ActorIds.HeadChef, 5);
        game.Step();
        MolotovBulletGroup.Spill(Resources.Load<ObjectTemplate>("Prefab/FX/Fire/OilDrops")!, Vector2.UnitY, chef.SceneObject);
        game.WaitUntil(() => Lost > 0, "The first burn");
        chef.SceneObject.Destroy();
        game.Step(0.5f);

        for (var burn = 2; burn <= 5; burn++)
        {
            var lost = Lost;
            game.Step(1);
            Assert.That(Lost, Is.GreaterThan(lost), $"Burn {burn}");
        }
    }

    [TestCase(ActorIds.Bricklayer)]
    [TestCase(ActorIds.Bricklayer + ActorIds.Again)]
    public void The_charge_breaks_a_door_and_throws_the_hero_back(string kind)
    {
        var boss = CorridorTest.Put(kind, 9);
        WaitForState(boss, "Skill2Befroe");
        var door = Decoy.Make(new Vector2(2, 0), GlobalConfig.TAG_DOOR);
        WaitForState(boss, "Skill2End");
        game.Step(0.5f);

        Assert.That(door.Hits.Select(hit => hit.Damage), Has.Member(int.MaxValue));
        Assert.That(Lost, Is.GreaterThan(0));
        Assert.That(Yard.X, Is.InRange(-2.6, -1.6));
    }

    [Test]
    public void A_thrown_door_holds_a_jogger_but_not_the_charge()
    {
        Yard.KeepAtHand(Goods.SpareDoor, 1);
        game.Step();
        game.Press(Key.Digit5);
        game.Step(2);
        var door = SceneObject.FindAll<RoadBlock>().Single();
        var jogger = CorridorTest.Put(ActorIds.Jogger, 6);
        jogger.Hunt();
        game.Step(6);
        Assert.That((Lost, door != null), Is.EqualTo((0, true)));

        jogger.SceneObject.Destroy();
        WaitForState(CorridorTest.Put(ActorIds.Bricklayer, 12), "Skill2End");
        Assert.That(door == null);
    }

    [TestCase(ActorIds.Gossip)]
    [TestCase(ActorIds.Gossip + ActorIds.Again)]
    public void The_tongue_fetches_him_from_afar(string kind)
    {
        var boss = StickOutTongue(kind);
        WaitForState(boss, "Skill2End");

        Assert.That(Lost, Is.GreaterThan(0));
        Assert.That(boss.Transform.Position.X - Yard.X, Is.InRange(1, 2));
        Assert.That(boss.SceneObject.Find("SkillTongue")!.IsActive, Is.False);
    }

    [Test]
    public void A_death_ends_the_tongue()
    {
        var boss = StickOutTongue(ActorIds.Gossip);
        game.Step(0.1f);
        boss.DropDead();
        game.Step(1);

        Assert.That((Lost, boss.SceneObject.Find("SkillTongue")!.IsActive), Is.EqualTo((0, false)));
    }

    [Test]
    public void The_nurse_sleeps_through_blows_and_cries_out_before_she_strikes()
    {
        var nurse = CorridorTest.Put(ActorIds.NightNurse, 1.2f);
        var animator = nurse.GetComponent<Animator>()!;
        game.WaitUntil(() => Lost > 0 && animator.ClipName == "sleep", "Her sleep");
        var lost = Lost;
        nurse.OnReceiveHitInfo(new HitInfoData { attackValue = 1 });
        game.Step(3);
        Assert.That(animator.ClipName, Is.EqualTo("sleep"));

        WaitForState(nurse, "Alert");
        Assert.That(Lost, Is.EqualTo(lost));
        game.WaitUntil(() => Lost > lost, "Her blow", seconds: 2);
    }

    [Test]
    public void A_boss_of_the_story_makes_its_entrance_once_as_soon_as_no_door_hides_it()
    {
        HeroMgr.Instance.HeroEntity = Yard.Hero.SceneObject;
        Modes.Fights.Stages.FightWithoutEnd();
        var door = Decoy.Make(new Vector2(2, 0), GlobalConfig.TAG_DOOR, GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
        var boss = CorridorTest.Put(ActorIds.Director, 4);
        boss.entityInfo = new ZombiesInfo { HP = 500 };
        game.Step(1);
        Assert.That(IsSpeaking(), Is.False);

        door.SceneObject.Destroy();
        WaitForState(boss, "Alert");
        game.Step(2.2f);
        Assert.That((IsSpeaking(), Music()), Is.EqualTo((true, "InGameBoss")));

        game.Step(4);
        Assert.That(IsSpeaking(), Is.False);

        boss.DropDead();
        game.Step(5);
        Assert.That(Music(), Is.EqualTo("InGameNormal"));

        bool IsSpeaking() => boss.followNode.Find("TipsBar")!.Transform.LocalScale.X > 0;

        static string? Music() => SoundManger.instance.GetComponent<AudioSource>()!.clip?.Name;
    }

    [TestCase(ActorIds.MarketCook, false)]
    [TestCase(ActorIds.LeverMan, false)]
    [TestCase(ActorIds.LeverMan, true)]
    public void A_boss_with_something_to_do_stays_there_until_it_notices_the_hero(string kind, bool isHit)
    {
        var door = Decoy.Make(new Vector2(2, 0), GlobalConfig.TAG_DOOR, GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
        var boss = CorridorTest.Put(kind, 4);
        game.Step(6);
        Assert.That(boss.Transform.Position.X, Is.EqualTo(4).Within(0.1));

        if (isHit) boss.OnReceiveHitInfo(new HitInfoData { attackValue = 1 });
        else door.SceneObject.Destroy();
        WaitForState(boss, "Enter");
        if (isHit) door.SceneObject.Destroy();
        game.WaitUntil(() => Lost > 0, "A blow", seconds: 12);
    }

    [Test]
    public void When_the_last_boss_falls_the_city_has_light()
    {
        game.EnterPlace("5_10");
        var lights = SceneObject.FindAll<MainSwitch>().Single().quarters;
        Assert.That(lights.Count(quarter => quarter.IsActive), Is.Zero);

        game.PutHeroAt(lights[0].Transform.Position + new Vector2(20, 0));
        SceneObject.FindAll<ZombieObjectHolder>().Single(zombie => zombie.isBoss).DropDead();
        game.Step(4);
        Assert.That(lights.Count(quarter => quarter.IsActive), Is.EqualTo(4));
        Assert.That(Camera.Main!.GetComponent<CameraLight>()!.ambient, Is.EqualTo(Color.White));
        Assert.That((IsInPicture(lights[0].Transform), IsInPicture(Tools.Instance.GetPlayer()!)), Is.EqualTo((true, false)));

        game.WaitFor("GameTalkUI");
        UIMgr.Instance.CloseUI(nameof(GameTalkUI));
        game.Step(1);
        Assert.That(IsInPicture(Tools.Instance.GetPlayer()!));

        static bool IsInPicture(Transform thing) => Camera.Main!.View.Contains(thing.Position);
    }

    [Test]
    public void The_river_toad_stays_in_the_water_until_it_sees_the_hero()
    {
        var door = Decoy.Make(new Vector2(2, 0), GlobalConfig.TAG_DOOR, GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
        var toad = CorridorTest.Put(ActorIds.RiverToad, 4);
        // Long enough to swim up to the door and to ram it.
        game.Step(6);
        Assert.That(IsInWater());

        door.SceneObject.Destroy();
        game.Step(1);
        Assert.That(IsInWater(), Is.False);

        game.Step(6);
        Assert.That(IsInWater(), Is.False);

        bool IsInWater() => toad.SceneObject.Find("Skeleton/afloat")!.IsActive;
    }

    [Test]
    public void A_gas_fitter_who_is_killed_takes_his_friends_along()
    {
        var fitters = new[] { CorridorTest.Put(ActorIds.GasFitter, 9), CorridorTest.Put(ActorIds.GasFitter, 10) };
        var friend = yard.Put(11.2f);
        fitters[0].DropDead();
        game.Step();

        Assert.That(Zombies, Is.EqualTo(new[] { friend }));
        Assert.That((friend.vo!.blood < friend.vo.maxBlood, Lost), Is.EqualTo((true, 0)));
    }

    private ZombieObjectHolder StickOutTongue(string kind)
    {
        var boss = CorridorTest.Put(kind, 4.4f);
        boss.speedMultiple = 0;
        WaitForState(boss, "Skill2During");
        return boss;
    }

    private void WaitForState(ZombieObjectHolder zombie, string state) =>
        game.WaitUntil(() => zombie.GetComponent<Animator>()!.StateName == state, state);
}
