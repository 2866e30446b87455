namespace KeepTheLamp.Tests.Actors.Zombies;

/// <summary>Zombies against the real hero, between real doors and lifts.</summary>
public sealed class InBuildingTests : LoggedInTest
{
    private static Vector2 HeroPlace => Tools.Instance.GetPlayer()!.Position;

    private static List<ZombieObjectHolder> Zombies => SceneObject.FindAll<ZombieObjectHolder>();

    [TestCase(1)]
    [TestCase(2)]
    [TestCase(3)]
    public void From_any_room_a_hunter_finds_its_way_through_doors_and_lifts(int seed)
    {
        game.NewRun().EnterBuilding("Apartment_2", seed).Step(0.5f);
        var farthest = Zombies.Select(zombie => zombie.Transform.Position).MaxBy(place => Math.Abs(place.Y - HeroPlace.Y));
        Zombies.ForEach(zombie => zombie.SceneObject.Destroy());
        Assert.That(Math.Abs(farthest.Y - HeroPlace.Y), Is.GreaterThan(4));

        var hunter = CorridorTest.Put(ActorIds.Jogger, farthest.X, farthest.Y);
        hunter.Hunt();
        var blood = Current.Vitals.currentBlood;
        game.WaitUntil(() => Current.Vitals.currentBlood < blood, "A bite", seconds: 90);
        Assert.That(Vector2.Distance(hunter.Transform.Position, HeroPlace), Is.LessThan(1.6f));
    }

    [Test]
    public void A_wave_comes_for_the_hero_from_beyond_its_own_sight()
    {
        game.NewRun().EnterEmptyRoom().Step(0.5f);
        GameLogicUtils.CreateZombieWaveOnScene(3, 3, [ActorIds.Waiter]);
        game.Step(5);

        Assert.That(Zombies.Select(zombie => Math.Abs(zombie.Transform.Position.X - HeroPlace.X)), Has.Exactly(3).LessThan(1.6f));
    }

    [Test]
    public void A_boss_that_is_clicked_is_fought_and_its_body_is_still_there_on_the_next_visit()
    {
        game.NewRun().EnterEmptyRoom().Step(0.5f);
        var boss = CorridorTest.Put(ActorIds.Dustman, HeroPlace.X + 4, HeroPlace.Y);
        boss.vo!.blood = 1;
        game.Step();
        game.Tap(boss.SceneObject);
        game.WaitUntil(() => boss == null, "His end", seconds: 10);
        var place = SceneObject.FindAll<SceneZombieDiedChest>().Single().Transform.Position;

        game.Enter(Current.Building!).Step(0.5f);
        var body = SceneObject.FindAll<SceneZombieDiedChest>().Single();
        Assert.That(body.Transform.Position.X, Is.EqualTo(place.X).Within(0.01f));
        Assert.That(body.GetComponent<Animator>()!.StateName, Is.EqualTo("Dead"));
    }

    [Test]
    public void Who_leaves_while_a_boss_falls_finds_its_body_and_what_it_carried()
    {
        game.NewRun().EnterEmptyRoom().Step(0.5f);
        var boss = CorridorTest.Put(ActorIds.Biscuit, HeroPlace.X + 4, HeroPlace.Y);
        game.Step();
        boss.OnReceiveHitInfo(new HitInfoData { attackValue = boss.vo!.blood });
        game.Step(0.3f);
        Assert.That(SceneObject.FindAll<SceneZombieDiedChest>().Where(body => body.IsActive), Is.Empty, "It is still falling.");

        game.Enter(Current.Building!).Step(0.5f);

        Assert.That(SceneObject.FindAll<SceneZombieDiedChest>().Count(body => body.IsActive), Is.EqualTo(1));
        Assert.That(SceneObject.FindAll<ActiveSceneMissionItem>().Select(item => item.metaID), Is.EqualTo(new[] { Goods.DogCollar }));
    }

    [TestCase(ActorIds.Dustman, ExpectedResult = true, TestName = "The blow of a boss shakes the picture")]
    [TestCase(ActorIds.Neighbour, ExpectedResult = false, TestName = "A bite does not")]
    public bool Shakes(string kind)
    {
        game.NewRun().EnterEmptyRoom().Step(2);
        CorridorTest.Put(kind, HeroPlace.X + 1.3f, HeroPlace.Y);
        var (blood, atRest) = (Current.Vitals.currentBlood, Camera.Main!.Transform.Position);
        game.WaitUntil(() => Current.Vitals.currentBlood < blood, "A blow");

        var farthest = 0f;
        for (var frame = 0; frame < 10; frame++, game.Step())
            farthest = Math.Max(farthest, Vector2.Distance(Camera.Main.Transform.Position, atRest));
        return farthest > 0.03f;
    }
}
