using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.AudioFx;

public sealed class PhantomEffectTests
{
    private TestGame game;
    private SceneObject hero;

    private static int Pictures => SceneObject.FindAll<Sprite>().Count(sprite => sprite.SceneObject.Parent is { Name: "Phantom" });

    [SetUp]
    public void PutOnTheSuit()
    {
        TestTables.Load();
        game = new TestGame();
        VoManger.ReleaseInstance();
        hero = new SceneObject("PlayerCharacter_0");
        var skeleton = new SceneObject("Skeleton", hero);
        new SceneObject("body1", skeleton).AddComponent<Sprite>();
        new SceneObject("shadow", skeleton).AddComponent<Sprite>();
        Wear(ItemIds.LighthouseTop, ItemIds.LighthouseBottom);
        hero.AddComponent<PhantomEffect>();
        game.Step();
    }

    [TearDown]
    public void TakeItOff()
    {
        game.Dispose();
        VoManger.ReleaseInstance();
    }

    [Test]
    public void Whoever_runs_leaves_pictures_that_fade()
    {
        for (var step = 0; step < 12; step++)
        {
            hero.Transform.Position += new Vector2(0.1f, 0f);
            DelegateMgr.Instance.playerPostionXChange.Send();
            game.Step();
        }
        Assert.That(Pictures, Is.EqualTo(2), "One in each 0.08 seconds, without the shadow");

        game.Step(seconds: 0.4f);
        Assert.That(Pictures, Is.Zero);
    }

    [Test]
    public void Without_the_suit_there_are_none()
    {
        Wear();
        DelegateMgr.Instance.playerUpdateEquipFinish.Send();
        game.Step();
        DelegateMgr.Instance.playerPostionXChange.Send();

        Assert.That(Pictures, Is.Zero);
    }

    private static void Wear(params string[] clothes)
    {
        var worn = Current.Player.equipmentList;
        for (var slot = 0; slot < worn.Length; slot++) worn[slot] = slot < clothes.Length ? new ItemVo { metaID = clothes[slot] } : null;
        IronmanMgr.Instance.RefreshWearState();
    }
}
