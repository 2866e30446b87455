/*
 * Tests how CameraFollow moves its own object towards targets, within edges and in a shake. Each
 * test starts with a new camera at the origin, steps the game and reads the place of the camera or
 * its view.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class CameraFollowTests : PlayedTest
{
    private CameraFollow follow;

    private Vector2 Place => follow.Transform.Position;

    [SetUp]
    public void PutUpTheCamera()
    {
        var camera = new SceneObject("Main Camera");
        camera.AddComponent<Camera>().size = 5f;
        follow = camera.AddComponent<CameraFollow>();
        // With an empty window the camera settles on the target itself, which the checks for
        // exactly 10 need.
        follow.window = Vector2.Zero;
    }

    [Test]
    public void It_catches_up_with_its_target_but_not_at_once()
    {
        follow.FollowOnly(Somebody(10f));
        game.Step();
        Assert.That(Place.X, Is.InRange(1f, 6f));

        game.Step(seconds: 0.5f);
        Assert.That(Place.X, Is.EqualTo(10f).Within(0.05f));
    }

    [Test]
    public void It_moves_from_one_target_to_the_next_in_the_time_it_is_given()
    {
        var (hero, boss) = (Somebody(0f), Somebody(10f));
        follow.FollowOnly(hero);
        follow.Add(boss, seconds: 1f);
        follow.Remove(hero, seconds: 1f);

        game.Step(seconds: 0.5f);
        // Halfway through, the middle between both targets is at 5. The camera lags behind, so the
        // range reaches further down than up.
        Assert.That(Place.X, Is.InRange(3f, 6f));

        game.Step(seconds: 1f);
        Assert.That(Place.X, Is.EqualTo(10f).Within(0.05f));
    }

    [Test]
    public void It_shows_nothing_beyond_the_edges()
    {
        follow.left = -20f;
        follow.right = 12f;
        follow.FollowOnly(Somebody(10f));
        game.Step(seconds: 1f);

        Assert.That(Camera.Main!.View.Max.X, Is.EqualTo(12f).Within(0.01f));
    }

    [Test]
    public void A_shake_ends_where_it_began()
    {
        // There is no target here, so any movement comes from the shake alone.
        follow.Shake();
        game.Step(seconds: 0.1f);
        Assert.That(Place, Is.Not.EqualTo(Vector2.Zero));

        game.Step(seconds: 0.5f);
        Assert.That(Place.Length(), Is.LessThan(0.0001f));
    }

    private static Transform Somebody(float x) => new SceneObject("Somebody") { Transform = { Position = new Vector2(x, 0f) } }.Transform;
}
