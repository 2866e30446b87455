namespace KeepTheLamp.Tests.Actors.Skills;

public sealed class SmellTests : LoggedInTest
{
    private static Vector2 HeroPlace => Tools.Instance.GetPlayer()!.Position;

    private static int Blood => Yard.Player.property.currentBlood;

    [ScreenState]
    public static void Puzzled_by_his_smell(LoggedInGame game)
    {
        Smelling(game, level: 1, isSure: true);
        Put(game, 2, 3.5f);
        game.Step(2);
    }

    [Test]
    public void The_fooled_wait_as_long_as_the_text_says_and_are_never_fooled_again()
    {
        var seconds = Smelling(game, level: 9, isSure: true)[1];
        var (zombie, blood) = (Put(game, 1.4f)[0], Blood);
        game.WaitUntil(() => zombie.isConfused);

        game.Step(seconds - 0.1f);
        Assert.That((zombie.isConfused, Blood), Is.EqualTo((true, blood)));
        game.Step(0.2f);
        Assert.That(zombie.isConfused, Is.False);
        game.WaitUntil(() => Blood < blood, "A bite", seconds: 4);
        Assert.That(SceneObject.FindAll<ConfusedBar>(), Is.Empty);
    }

    [TestCase(0, ExpectedResult = 0)]
    [TestCase(1, ExpectedResult = 2)]
    [TestCase(5, ExpectedResult = 3)]
    [TestCase(20, ExpectedResult = 5)]
    public int Only_a_few_are_fooled_at_once(int level)
    {
        Smelling(game, level, isSure: true);
        return Put(game, 9, 9, 9, 9, 9, 9, 9).Count(zombie => zombie.TryAddSmellySkillEffect());
    }

    [Test]
    public void As_many_are_fooled_as_the_text_says()
    {
        const int tries = 3000;
        var percent = Smelling(game, level: 11, isSure: false)[0];
        var (zombie, fooled) = (Put(game, 9)[0], 0);
        for (var i = 0; i < tries; i++)
        {
            if (SkillEffectMgr.Instance.TryActivateSkill(NewSkillEffectType.EFFECT_TYPE_SMELLY, zombie)) fooled++;
            SkillEffectMgr.Instance.RemoveEffect(NewSkillEffectType.EFFECT_TYPE_SMELLY, zombie);
        }
        Assert.That(100f * fooled / tries, Is.EqualTo(percent).Within(3));
    }

    [Test]
    public void A_blow_wakes_its_victim_and_those_near_it_and_no_boss_is_fooled()
    {
        Smelling(game, level: 20, isSure: true);
        var crowd = Put(game, 6, 7, -9);
        var boss = CorridorTest.Put(ActorIds.Dustman, HeroPlace.X + 12, HeroPlace.Y);
        crowd.ForEach(zombie => zombie.TryAddSmellySkillEffect());
        Assert.That(boss.TryAddSmellySkillEffect(), Is.False);
        boss.SceneObject.Destroy();

        crowd[0].OnReceiveHitInfo(new HitInfoData { attackValue = 1 });
        Assert.That(crowd.Select(zombie => zombie.isConfused), Is.EqualTo(new[] { false, false, true }));
        var blood = Blood;
        game.WaitUntil(() => Blood < blood, "A bite", seconds: 12);
    }

    [Test]
    public void A_new_day_raises_the_limit_and_a_new_scene_forgets_the_fooled()
    {
        Smelling(game, level: 5, isSure: true, day: 5);
        Assert.That(Put(game, 9, 9, 9).Count(zombie => zombie.TryAddSmellySkillEffect()), Is.EqualTo(2));
        game.OnDay(6);
        Assert.That(Put(game, 9, 9).Count(zombie => zombie.TryAddSmellySkillEffect()), Is.EqualTo(1));

        game.Enter(GlobalConfig.SCENE_MAP);
        Assert.That(SkillEffectMgr.Instance.GetEffectByType(NewSkillEffectType.EFFECT_TYPE_SMELLY), Is.Null);
    }

    /// <summary>Puts a hero who smells like a zombie into an empty room.</summary>
    /// <param name="isSure">Whether each zombie is fooled, and not only the share that the skill promises.</param>
    /// <returns>What the skill's text promises: the percentage of fooled zombies, and for how many seconds.</returns>
    private static float[] Smelling(LoggedInGame game, int level, bool isSure, int day = 26)
    {
        game.NewRun().OnDay(day);
        if (isSure) NewSkillConfig.Instance.GetSkillInfoById(SkillIds.OneOfThem)!.Value1[0].Value = 100;
        var promised = SkillEffectTests.Learn(SkillIds.OneOfThem, level);
        game.EnterEmptyRoom().Step(0.5f);
        return promised;
    }

    private static List<ZombieObjectHolder> Put(LoggedInGame game, params float[] distances)
    {
        var crowd = distances.Select(distance => CorridorTest.Put(ActorIds.Neighbour, HeroPlace.X + distance, HeroPlace.Y)).ToList();
        game.Step();
        crowd.ForEach(zombie => zombie.TurnTo(HeroPlace.X));
        return crowd;
    }
}
