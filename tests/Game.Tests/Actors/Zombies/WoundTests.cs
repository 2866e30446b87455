namespace KeepTheLamp.Tests.Actors.Zombies;

public sealed class WoundTests : CorridorTest
{
    private static IEnumerable<MetaActorInfo> TheDead => MetaActorConfig.instance.actorList.Where(row => !row.ID.StartsWith("NPC"));

    [Test]
    public void Every_kind_can_hurt_the_hero()
    {
        foreach (var row in TheDead)
        {
            hero.Hits.Clear();
            var zombie = Put(row.ID, 1.4f);
            game.Step();
            Strike(zombie, 1);
            game.WaitUntil(() => hero.Hits.Count > 0, $"A blow of {row.ID}", seconds: 8);
            if (zombie != null) zombie.SceneObject.Destroy();
        }
    }

    [Test]
    public void Every_kind_dies_once_however_often_it_is_hit()
    {
        var rows = TheDead.ToList();
        var zombies = rows.Select(row => Put(row.ID, 4)).ToList();
        game.Step();
        for (var frame = 0; frame < 200; frame++, game.Step())
        {
            foreach (var zombie in zombies.Where(zombie => zombie != null).SelectMany(zombie => new[] { zombie, zombie }))
                Strike(zombie, 300);
        }

        var bosses = rows.Count(row => row.ID.StartsWith('B'));
        var bodies = SceneObject.FindAll<SceneZombieDiedChest>();
        Assert.That(SceneObject.FindAll<ZombieObjectHolder>(), Is.Empty);
        Assert.That(building.allActiveCreateStuffList.OfType<ActorVo>(), Is.Empty);
        Assert.That(VoManger.instance.giftPackVo.killBossCount, Is.EqualTo(bosses));
        Assert.That(bodies.Count(body => body.isBoos), Is.EqualTo(bosses));
        Assert.That(bodies, Has.Count.EqualTo(building.allActiveCreateStuffList.OfType<ChestVo>().Count()));
    }

    [Test]
    public void In_the_story_mode_armour_counts_and_each_death_is_reported_once()
    {
        Modes.Fights.Stages.FightWithoutEnd();
        var fallen = new List<int>();
        DelegateMgr.Instance.zombieDieNotify.Add(zombie => fallen.Add(zombie.guid));
        var (falls, bursts) = (PutForStory(ActorIds.Neighbour), PutForStory(ActorIds.Rat));
        game.Step();

        // The armour of 40 takes all but 1 of the first blow and all but 10 of the second. It doesn't help against what goes on hurting.
        Strike(falls, 10);
        Strike(falls, 50);
        falls.OnReceiveHitInfo(new HitInfoData { attackValue = 20, isContinueHurt = true });
        Assert.That(falls.vo!.blood, Is.EqualTo(100 - 1 - 10 - 20));

        EntityMgr.Instance.KillAllZombies();
        EntityMgr.Instance.KillAllZombies();
        game.Step(2);
        Assert.That(fallen, Is.EqualTo(new[] { bursts.guid, falls.guid }));
    }

    [Test]
    public void A_body_draws_no_blow_and_goes_even_if_it_never_comes_down()
    {
        Modes.Fights.Stages.FightWithoutEnd();
        var zombie = PutForStory(ActorIds.Neighbour);
        game.Step();
        zombie.GetComponent<Animator>()!.speed = 0;
        Strike(zombie, 999);

        var met = new List<RayHit>();
        Physics.CastRay(new Vector2(10, 0.5f), Vector2.UnitX, 20, Layers.Mask(GlobalConfig.LAYER_ACTOR), met);
        Assert.That(met, Is.Empty);
        game.Step(4);
        Assert.That(zombie == null);
    }

    [Test]
    public void A_boss_leaves_what_the_hero_needs_unless_he_has_it()
    {
        Kill(ActorIds.Biscuit);
        Current.Run.TryToAddHistory(Goods.DogCollar, TalkHistoryVo.TYPE_MISSION_ITEM);
        Kill(ActorIds.Biscuit);

        Assert.That(SceneObject.FindAll<ActiveSceneMissionItem>().Select(item => item.metaID), Is.EqualTo(new[] { Goods.DogCollar }));
    }

    [TestCase(ActorIds.Landlord, ExpectedResult = true, TestName = "The landlord flinches")]
    [TestCase(ActorIds.RemovalMan, ExpectedResult = false, TestName = "The removal man does not")]
    [TestCase(ActorIds.Dustman, ExpectedResult = false, TestName = "Nor does a boss")]
    public bool Flinches_and_bites_again(string kind)
    {
        var zombie = Put(kind, 1.3f);
        var flinched = false;
        for (var blow = 0; blow < 40; blow++)
        {
            game.Step(0.1f);
            flinched |= StateOf(zombie) == "Beaten";
            Strike(zombie, 1);
        }
        if (!flinched) Assert.That(hero.Hits, Is.Not.Empty, "Nothing breaks off its wind-up.");
        hero.Hits.Clear();
        game.WaitUntil(() => hero.Hits.Count > 0, "A bite", seconds: 2.5f);
        return flinched;
    }

    [Test]
    public void A_hit_from_afar_brings_it_running_and_a_miss_does_not()
    {
        var zombie = Put(ActorIds.Neighbour, 8);
        game.Step();
        Strike(zombie, 0);
        game.Step(1);
        Assert.That((zombie.vo!.blood, zombie.IsMoveActorBySpeed), Is.EqualTo((zombie.vo.maxBlood, false)));

        Strike(zombie, 1);
        game.WaitUntil(() => hero.Hits.Count > 0, "A bite", seconds: 7);
    }

    [TestCase(true, 35, ExpectedResult = 3, TestName = "Walking he takes a tenth")]
    [TestCase(true, 5, ExpectedResult = 1, TestName = "But always something")]
    [TestCase(true, 0, ExpectedResult = 0, TestName = "A miss stays a miss")]
    [TestCase(false, 35, ExpectedResult = 35, TestName = "Striking he takes it all")]
    public int The_constable_loses(bool whileWalking, int damage)
    {
        var constable = Put(ActorIds.Constable, 3);
        game.WaitUntil(() => StateOf(constable) == (whileWalking ? "Walk" : "Attack"));
        var hit = new HitInfoData { attackValue = damage };
        constable.OnReceiveHitInfo(hit);

        Assert.That(hit.attackValue, Is.EqualTo(damage), "Whoever stands behind him gets the same hit.");
        return constable.vo!.maxBlood - constable.vo.blood;
    }

    [Test]
    public void The_better_shield_lets_only_one_through()
    {
        var constable = Put(ActorIds.Constable, 3);
        constable.GetComponent<RitoPoliceBeatenProxy>()!.Destroy();
        constable.SceneObject.AddComponent<RitoPoliceBeatenHandler>();
        game.WaitUntil(() => StateOf(constable) == "Walk");

        Strike(constable, 35);

        Assert.That(constable.vo!.maxBlood - constable.vo.blood, Is.EqualTo(1));
    }

    [Test]
    public void A_constable_who_falls_with_the_rest_shows_no_number()
    {
        var constable = Put(ActorIds.Constable, 3);
        game.WaitUntil(() => StateOf(constable) == "Walk");
        List<int> numbers = [];
        DelegateMgr.Instance.playHpChange.Add((value, _, _, _) => numbers.Add(value));

        EntityMgr.Instance.Kill([constable.SceneObject]);
        game.WaitUntil(constable.IsDead);

        Assert.That(numbers, Is.Empty);
    }

    [Test]
    public void A_thrown_monkey_has_a_share_of_its_master_and_leaves_the_table_alone()
    {
        var monkey = Put(ActorIds.Monkey, 9);
        var master = new ZombiesInfo { HP = 1000, hp_skill = 1.25f, ATK = 40, zombies_skill = 0.5f };
        monkey.SceneObject.AddComponent<ZombiesController>().ResetEntityAtt(master);

        Assert.That((monkey.entityInfo!.model, monkey.entityInfo.HP, monkey.entityInfo.ATK), Is.EqualTo((ActorIds.Monkey, 1250, 20)));
        Assert.That(CharacterConfig.Instance.GetZombiesInfoByEqualID(monkey.entityInfo.ID)!.HP, Is.Not.EqualTo(1250));
    }

    private static ZombieObjectHolder PutForStory(string kind)
    {
        var zombie = Put(kind, 20);
        zombie.entityInfo = new ZombiesInfo { HP = 100, DEF = 40 };
        zombie.guid = EntityMgr.Instance.AddZombieEntity(zombie.SceneObject);
        return zombie;
    }

    private void Kill(string kind)
    {
        var zombie = Put(kind, 4);
        game.Step();
        Strike(zombie, 9999);
        game.WaitUntil(() => zombie == null);
    }
}
