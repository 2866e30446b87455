namespace KeepTheLamp.Tests.AudioFx;

public sealed class BrokenThingTests : PlayedTest
{
    [SetUp]
    public void LayTheFloor()
    {
        new SceneObject("Floor") { Transform = { Position = new Vector2(0f, -0.5f) } }.AddComponent<BoxCollider>().size =
            new Vector2(60f, 1f);
    }

    [Test]
    public void It_flies_apart_fades_piece_by_piece_and_is_whole_for_the_next_one()
    {
        var crate = Resources.Load<ObjectTemplate>("Prefab/FX/Broken/Crate")!;
        var broken = GeneralUtils.QBCloneFromPool(crate, new Vector2(0f, 0.6f))!;
        var pieces = broken.GetComponentsBelow<QBExplosion2DChild>();
        var places = pieces.ConvertAll(piece => piece.Transform.LocalPosition);

        broken.GetComponent<QBExplosion2D>()!.Explode();
        game.Step(seconds: 0.3f);
        Assert.That(pieces.Select(piece => Vector2.Distance(piece.Transform.LocalPosition, places[pieces.IndexOf(piece)])),
            Has.All.GreaterThan(0.1f));

        game.Step(seconds: 8f);
        Assert.That(broken.IsActive, Is.False, "All pieces are gone");

        Assert.That(GeneralUtils.QBCloneFromPool(crate), Is.SameAs(broken));
        Assert.That(pieces.ConvertAll(piece => piece.Transform.LocalPosition), Is.EqualTo(places));
        Assert.That(pieces.Select(piece => piece.GetComponent<Sprite>()!.color), Has.All.EqualTo(Color.White));
    }

    [Test]
    public void An_effect_goes_with_its_last_particle()
    {
        var hit = GeneralUtils.QBCloneFromPool(Resources.Load<ObjectTemplate>("Prefab/Actor/Weapon/Common/HitFX/Hit_Bullet"))!;
        game.Step(seconds: 0.3f);
        Assert.That(hit.IsActive);

        game.Step(seconds: 0.8f);
        Assert.That(hit.IsActive, Is.False);
    }

    [Test]
    public void What_fades_after_its_fall_is_removed_once()
    {
        var shell = new SceneObject("Shell") { Transform = { Position = new Vector2(0f, 0.5f) } };
        shell.AddComponent<Sprite>();
        shell.AddComponent<Body>();
        shell.AddComponent<CircleCollider>().radius = 0.1f;
        var end = shell.AddComponent<SelfDestoryable>();
        end.type = SelfDestoryable.TYPE.PHYISC_2D_SLEEP;
        end.isUseObjectPool = true;

        game.Step(seconds: 6f);
        Assert.That(PoolMgr.Instance.GetObjectPool("Shell")!.GetObj(), Is.SameAs(shell));
        Assert.That(PoolMgr.Instance.GetObjectPool("Shell")!.GetObj(), Is.Null);
    }
}
