using KeepTheLamp.Engine.Trees;

namespace KeepTheLamp.Tests.Actors.Weapons;

public sealed class TargetTests : LoggedInTest
{
    [TestCase(3, -5, null, ExpectedResult = 3, TestName = "The nearer one is ahead")]
    [TestCase(4, -3, null, ExpectedResult = -3, TestName = "The nearer one is behind")]
    [TestCase(3, -5, true, ExpectedResult = -5, TestName = "A closed door hides him")]
    [TestCase(3, -5, false, ExpectedResult = 3, TestName = "An open door does not")]
    public float Auto_target_takes(float ahead, float behind, bool? isDoorClosed)
    {
        var yard = new Yard(game);
        GameVariable.IsAutoSelectTarget = true;
        yard.Put(ahead);
        yard.Put(behind);
        if (isDoorClosed is { } isClosed)
        {
            var door = new SceneObject("Door") { Tag = GlobalConfig.TAG_DOOR, Layer = Layers.Number(GlobalConfig.LAYER_ITEM_PHYSIC_BLOCK) };
            door.Transform.Position = new Vector2(1.5f, 0.5f);
            door.AddComponent<BoxCollider>().size = new Vector2(0.2f, 1);
            new SceneObject("LightBlock", door).SetActive(isClosed);
        }

        return MathF.Round(Yard.Hero.FindEnemy()!.Transform.Position.X);
    }

    [TestCase(0.9f, ExpectedResult = true)]
    [TestCase(-0.9f, ExpectedResult = true)]
    [TestCase(-1.1f, ExpectedResult = false)]
    public bool A_tree_can_ask_whether_the_weapon_reaches(float reaches)
    {
        var enemy = new Yard(game).Put(10);
        var (hero, isInRange) = (Yard.Hero, false);
        hero.mBT!.enabled = false;
        hero.CurrentCommand!.currentAttackTarget = enemy.SceneObject;
        enemy.Transform.Position = hero.Transform.Position + new Vector2(reaches * hero.Weapon.Reach, 0);
        var tree = hero.SceneObject.AddComponent<BehaviorTree>();
        tree.tree = TreeReader.Read("Reach", """<Tree><IsInAttackRange/><SendEventBD eventKey="ATTACK_TARGET"/></Tree>"""u8.ToArray());
        tree.RegisterEvent("ATTACK_TARGET", () => isInRange = true);

        game.Step(0.1f);
        return isInRange;
    }

    [Test]
    public void The_shots_of_the_safe_house_splash_the_nearest_and_return_to_the_pool([Values("gun", "arrow", "rocket")] string kind)
    {
        var yard = new Yard(game);
        var crowd = new[] { 12, 13, 10.5f, 17 }.Select(x => yard.Put(x)).ToList();
        var (target, hit) = (crowd[0].SceneObject, new HitInfoData { attackValue = 10 });
        var splash = new Splash(Range: 3, MaxHurtCount: 2, ExplodePrefab: null);
        var (muzzle, aim) = (new Vector2(0, -1), target.Transform.Position);
        var shot = new SceneObject(kind) { Transform = { Position = muzzle } };
        if (kind == "gun") shot.AddComponent<GunBullet>().ShootWithRange(Vector2.UnitX, target, hit, splash, aim);
        else if (kind == "arrow") shot.AddComponent<ArrowBullet>().ShootWithRange(rotate: 5, target, hit, muzzle, splash, aim);
        else shot.AddComponent<RocketBullet>().ShootWithRange(hit, splash, aim, ShootRangeMin: 2, ShootRangeMax: 30);
        game.Step(0.1f);
        Assert.That(crowd[0].vo!.blood, Is.EqualTo(crowd[0].vo!.maxBlood), "while it flies");

        game.Step(3);
        Assert.That(crowd.Select(zombie => zombie.vo!.maxBlood - zombie.vo.blood), Is.EqualTo(new[] { 10, 10, 0, 0 }));
        Assert.That(shot.IsActive, Is.False);
    }
}
