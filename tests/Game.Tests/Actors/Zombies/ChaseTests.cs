using KeepTheLamp.Engine.Trees;

namespace KeepTheLamp.Tests.Actors.Zombies;

public sealed class ChaseTests : CorridorTest
{
    [TestCase(4.5f, "", ExpectedResult = true, TestName = "He is seen on the left")]
    [TestCase(-4.5f, "", ExpectedResult = true, TestName = "He is seen on the right")]
    [TestCase(6f, "", ExpectedResult = false, TestName = "Far off he is not seen")]
    [TestCase(4.5f, "Wall", ExpectedResult = false, TestName = "A wall hides him")]
    [TestCase(4.5f, "Door", ExpectedResult = false, TestName = "A door hides him")]
    public bool Is_noticed(float x, string between)
    {
        if (between != "") Block(new Vector2(2, 1), new Vector2(0.3f, 2.2f), between);
        var zombie = Put(ActorIds.Neighbour, x);
        game.Step(0.3f);
        return StateOf(zombie) == "Alert" && zombie.alertPH!.SceneObject.Children.Count == 1;
    }

    [TestCase(ActorIds.Neighbour, 0.6, 1.6)]
    [TestCase(ActorIds.Stray, 0.6, 1.6)]
    [TestCase(ActorIds.RemovalMan, 0.8, 1.6)]
    public void It_winds_up_and_bites_at_its_pace(string kind, double windUp, double pace)
    {
        var zombie = Put(kind, 1.9f);
        game.WaitUntil(() => StateOf(zombie) == "Attack");
        var began = Time.Now;
        game.WaitUntil(() => hero.Hits.Count == 3);

        Assert.That(hero.Hits[0].At - began, Is.EqualTo(windUp).Within(0.04));
        Assert.That(hero.Hits[2].At - hero.Hits[1].At, Is.EqualTo(pace).Within(0.035));
        Assert.That(hero.Hits[0].Damage, Is.EqualTo(zombie.GetAttackValue()));
        Assert.That(zombie.Transform.Position.X, Is.InRange(0.85f, 1.5f));
    }

    [Test]
    public void In_a_later_city_the_same_bite_hurts_more()
    {
        var zombie = Put(ActorIds.Neighbour, 3);
        game.Step();
        var inTheFirstCity = zombie.GetAttackValue();
        RoundMgr.Instance.CurRoundInfo.roundId = 2;

        Assert.That(zombie.GetAttackValue(), Is.GreaterThan(inTheFirstCity));
    }

    [Test]
    public void Whoever_walks_off_during_the_wind_up_is_missed()
    {
        var zombie = Put(ActorIds.Neighbour, 3);
        game.WaitUntil(() => StateOf(zombie) == "Attack");
        game.Step(0.4f);
        hero.Transform.Position = new Vector2(-0.7f, 0);
        game.Step(0.6f);

        Assert.That(hero.Hits, Is.Empty);
    }

    [Test]
    public void It_gives_up_beyond_its_range_and_stands_still()
    {
        var zombie = Put(ActorIds.Neighbour, 4);
        game.Step(1.2f);
        hero.Transform.Position = new Vector2(-12, 0);
        var x = zombie.Transform.Position.X;
        game.Step(2);

        Assert.That(StateOf(zombie), Is.EqualTo("Idel"));
        Assert.That(zombie.Transform.Position.X, Is.EqualTo(x).Within(0.1f));
    }

    [Test]
    public void A_door_that_is_shut_in_its_face_is_battered_until_it_is_gone()
    {
        Put(ActorIds.Neighbour, 4.8f);
        game.Step(0.3f);
        var door = Decoy.Make(new Vector2(1.5f, 0), GlobalConfig.TAG_DOOR, GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
        game.WaitUntil(() => door.Hits.Count == 2);
        Assert.That(hero.Hits, Is.Empty);

        door.SceneObject.Destroy();
        game.WaitUntil(() => hero.Hits.Count > 0, "A bite", seconds: 4);
    }

    [Test]
    public void It_follows_to_another_floor_by_the_lift()
    {
        var lift = Block(new Vector2(8, 1), new Vector2(1, 2), GlobalConfig.TAG_LIFT, GlobalConfig.LAYER_SPECIAL);
        lift.GetComponent<BoxCollider>()!.isTrigger = true;
        var zombie = Put(ActorIds.Jogger, 3);
        game.Step(0.3f);
        hero.Transform.Position = new Vector2(0, Upstairs);

        game.WaitUntil(() => zombie.Transform.Position.Y > 1, "The ride", seconds: 6);
        Assert.That(zombie.Transform.Position.X, Is.EqualTo(8).Within(1));
        game.WaitUntil(() => hero.Hits.Count > 0, "A bite", seconds: 5);
    }

    [TestCase(ActorIds.Librarian, 1.2f)]
    [TestCase(ActorIds.Librarian, 2.5f)]
    [TestCase(ActorIds.Librarian, -4f)]
    [TestCase(ActorIds.Librarian, 5.5f)]
    [TestCase(ActorIds.Librarian, 7.9f)]
    [TestCase(ActorIds.Monkey, 1.2f)]
    [TestCase(ActorIds.Monkey, 3f)]
    [TestCase(ActorIds.Monkey, 4.9f)]
    public void The_first_throw_hits_whoever_stands_still_once_and_goes_away(string kind, float x)
    {
        var thrower = Put(kind, x);
        game.WaitUntil(() => SceneObject.FindAll<ZombieThrowItem>().Any(thing => thing.IsActive), "A throw", seconds: 5);
        thrower.SceneObject.Destroy();

        game.Step(1.2f);
        Assert.That(hero.Hits, Has.Count.EqualTo(1));
        game.Step(2);
        Assert.That(hero.Hits, Has.Count.EqualTo(1));
        Assert.That(SceneObject.FindAll<ZombieThrowItem>().Where(thing => thing.IsActive), Is.Empty);
    }

    [Test]
    public void A_patrol_goes_to_and_fro_between_its_ends()
    {
        var zombie = Put(ActorIds.Jogger, 25);
        game.Step();
        var patrol = new ZombieCommandArgBD { commandType = ZombieCommandArgBD.COMMAND_TYPE.PATROL };
        (patrol.patrolRyange[0].X, patrol.patrolRyange[1].X) = (20, 30);
        zombie.BrainBD.PushNewCommand(patrol);

        for (var leg = 0; leg < 6; leg++)
        {
            game.WaitUntil(() => patrol.patrolIndex != leg % 2, "A turn", seconds: 4);
            Assert.That(zombie.Transform.Position.X, Is.InRange(20, 30));
        }
    }

    [Test]
    public void In_the_air_it_swings_from_side_to_side_and_notices_nobody()
    {
        var zombie = Put(ActorIds.Neighbour, 1);
        zombie.GetComponent<Body>()!.gravityScale = 0;
        zombie.IsInAir = true;
        var places = new List<float>();
        for (var i = 0; i < 100; i++, game.Step(0.05f)) places.Add(zombie.Transform.Position.X);

        Assert.That(new[] { places.Min(), places.Max() }, Is.EqualTo(new[] { -2f, 4f }).Within(0.15f));
        Assert.That(zombie.BrainBD.CurrentCommand, Is.Null);
    }

    [Test]
    public void A_tree_with_a_skill_uses_it_once_in_each_gap()
    {
        var chef = Put(ActorIds.HeadChef, 2);
        chef.GetComponent<BasicZombieAttackProxy>()!.Destroy();
        chef.SceneObject.AddComponent<ChiefAttackProxy>().SkillBulletPrefab =
            Resources.Load<ObjectTemplate>("Prefab/Actor/Enemey/Thrown/Book")!;
        _ = new SceneObject("SkillBulletPH", chef.SceneObject);
        chef.GetComponent<BehaviorTree>()!.tree = TreeReader.Read("Chef", """
            <Tree base="BD/Steady"><Define name="Skill"><IsCanRunBossSkill/><ZombieAttackTargetBD attackType="SKILL"/></Define></Tree>
            """u8.ToArray());

        game.Step(9.9f);
        Assert.That(SceneObject.FindAll<ZombieObjectHolder>(), Has.Count.EqualTo(1));
        game.Step(9);
        Assert.That(SceneObject.FindAll<ZombieObjectHolder>(), Has.Count.InRange(1 + 3, 1 + 4));
    }

    [Test]
    public void Of_five_at_the_hero_three_heads_can_be_counted_and_they_do_not_bite_as_one()
    {
        const int Crowds = 30;
        const float SeenApart = 0.15f;
        Dice.Seed(1);
        for (var i = 0; i < Crowds; i++)
        {
            var crowd = Enumerable.Range(0, 5).Select(_ => Put(ActorIds.Neighbour, 4)).ToList();
            game.Step(4);
            hero.Hits.Clear();
            game.Step(2);
            var heads = crowd.Select(zombie => zombie.SceneObject.Find("Skeleton")!.Transform.Position.X).Order().ToList();
            var counted =
                heads.Aggregate(new List<float>(), (seen, x) => seen is [.., var last] && x - last < SeenApart ? seen : [.. seen, x]);
            Assert.That(counted, Has.Count.AtLeast(3));

            Assert.That(hero.Hits, Has.Count.AtLeast(5));
            Assert.That(hero.Hits.Zip(hero.Hits.Skip(1), (one, next) => next.At - one.At), Has.All.GreaterThan(0.05));
            crowd.ForEach(zombie => zombie.SceneObject.Destroy());
        }
    }
}
