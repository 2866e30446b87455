/*
 * Follows a barricade from being dropped to being found again or broken. PutDown lets it fall in
 * an empty room, and Records counts what the building remembers of it, which has to agree with
 * what is in the scene.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class RoadBlockTests : LoggedInTest
{
    private static int Records => Current.Building!.allActiveCreateStuffList.OfType<ThrowableBlockVo>().Count();

    [Test]
    public void A_barricade_is_found_again_where_it_came_to_rest()
    {
        var block = PutDown();
        game.Step(2f);
        var place = block.Transform.Position;
        // Entering again rebuilds the room from its records, so the place after the fall must have
        // been recorded, not the one in the air.
        game.Enter(Current.Building!);

        Assert.That(Vector2.Distance(SceneObject.FindAll<RoadBlock>().Single().Transform.Position, place), Is.LessThan(0.05f));
    }

    [Test]
    public void It_stands_its_number_of_blows_however_hard_and_bursts_once()
    {
        var block = PutDown();
        var blow = new HitInfoData { attackValue = 9999 };
        // Stops one blow short: with a hitTime of 3 it strikes twice. The next blow bursts the
        // block, and the one after it must not cause a second explosion.
        for (var left = block.hitTime; left > 1; left--) block.OnReceiveHitInfo(blow);
        Assert.That(Records, Is.EqualTo(1));

        block.OnReceiveHitInfo(blow);
        block.OnReceiveHitInfo(blow);
        Assert.That((Records, SceneObject.FindAll<QBExplosion2D>().Count), Is.EqualTo((0, 1)));
    }

    private RoadBlock PutDown()
    {
        game.NewRun().EnterEmptyRoom();
        var above = Tools.Instance.GetPlayer()!.Position + new Vector2(2, 1.5f);
        var block = Resources.Load<ObjectTemplate>("Prefab/Item/" + Goods.SpareDoor)!.Copy(null, above).GetComponent<RoadBlock>()!;
        block.FirstTimeCreate();
        return block;
    }
}
