/*
 * Checks how tweens, timers and changes of parent move a scene object, by advancing game time by
 * hand and reading the transform afterwards. Begin makes a fresh object for each test, and the
 * tests start a movement on it, call game.Step for a chosen number of seconds and compare.
 * Calculated places go through AssertNear, while end values are compared exactly, since a finished
 * movement must land on its target.
 */
namespace KeepTheLamp.Engine.Tests.Running;

public sealed class MotionTests : PlayedTest
{
    private Transform place;

    [SetUp]
    public void Begin() => place = new SceneObject("Thing").Transform;

    [Test]
    public void A_path_is_gone_at_one_speed_however_long_its_stretches_are()
    {
        // The path is 1 + 3 = 4 long and takes 2 seconds, so after one second 2 are covered: the
        // first stretch and 1 of the second.
        place.TweenPath([new(0, 0), new(1, 0), new(1, 3)], 2);
        game.Step(1);
        AssertNear(place.Position, new Vector2(1, 1));
        game.Step(1.1f);
        Assert.That(place.Position, Is.EqualTo(new Vector2(1, 3)));
    }

    [Test]
    public void A_traveller_that_is_stopped_in_the_last_step_never_arrives()
    {
        var hasArrived = false;
        var journey = place.TweenPath([new(1, 0)], 0).Then(() => hasArrived = true);
        // With a duration of 0 the first step is also the last, so Kill runs just before the
        // arrival would be reported.
        journey.EachStep(journey.Kill);
        game.Step(1);
        Assert.That(hasArrived, Is.False);
    }

    [Test]
    public void A_sequence_goes_on_from_where_the_step_before_ended_also_in_a_pause()
    {
        Time.Scale = 0;
        var endedAt = new List<Vector2>();
        // The joined scaling makes the first step last 1 second, the wait ends at 1.5, and at 2
        // the last tween is halfway from 2 to 4, at 3. It was created while X was still 0, so it
        // must read its start when it begins; otherwise it would be at 2.
        new TweenSequence(place).Append(place.TweenLocalX(2, 0.5f)).Join(place.TweenScaleY(3, 1))
            .Wait(0.5f).Append(place.TweenLocalX(4, 1).Ease(Ease.Linear)).Then(() => endedAt.Add(place.Position)).Unscaled();
        game.Step(2);
        AssertNear(place.Position, new Vector2(3, 0));
        Assert.That((place.LocalScale, endedAt.Count), Is.EqualTo((new Vector2(1, 3), 0)));
        game.Step(1);
        Assert.That(endedAt, Is.EqualTo(new[] { new Vector2(4, 0) }));
    }

    [Test]
    public void Shakes_and_jumps_leave_a_thing_as_they_found_it()
    {
        (place.LocalPosition, place.LocalScale, place.LocalAngle) = (new Vector2(1, 2), new Vector2(2), 30);
        // A strength of 0 across must leave X at exactly 2 even in the middle of the shake.
        place.ShakeScale(new Vector2(0, 0.3f), 10, 0.5f);
        place.ShakeAngle(5, 10, 0.5f);
        place.TweenJumps(10, 3, 0.5f);
        game.Step(2 / 60f);
        Assert.That((place.LocalScale.X, place.LocalScale.Y > 2, place.LocalAngle > 30, place.LocalPosition.Y > 2),
            Is.EqualTo((2f, true, true, true)));
        game.Step(1);
        Assert.That((place.LocalPosition, place.LocalScale, place.LocalAngle), Is.EqualTo((new Vector2(1, 2), new Vector2(2), 30f)));
    }

    [Test]
    public void A_repeated_call_keeps_its_beat_until_it_is_stopped()
    {
        var calls = 0;
        var beat = place.Repeat(firstAfter: 1, every: 0.11f, () => calls++);
        // Calls fall at 1 + 0.11 n seconds; n = 100 gives 12, which makes 101 calls. Lateness that
        // added up from call to call would lower the count.
        game.Step(12.05f);
        beat.Stop();
        game.Step(1);
        Assert.That(calls, Is.EqualTo(101));
    }

    [Test]
    public void An_object_is_destroyed_on_time_although_it_is_hidden()
    {
        place.SceneObject.DestroyAfter(0.5f);
        place.SceneObject.SetActive(false);
        game.Step(0.4f);
        Assert.That(place != null);
        game.Step(0.2f);
        // The field still holds the reference, so this comparison is true only because a destroyed
        // transform counts as equal to null.
        Assert.That(place == null);
    }

    [Test]
    public void A_thing_stays_in_place_when_a_turned_and_mirrored_hand_takes_it_and_drops_it()
    {
        var hand = new SceneObject("Hand").Transform;
        (hand.LocalPosition, hand.LocalScale, hand.LocalAngle) = (new Vector2(5, 1), new Vector2(-2, 2), 40);
        (place.LocalPosition, place.LocalAngle) = (new Vector2(1, 2), 15);
        // A point away from the origin also shows errors of angle, scale and mirroring, which the
        // position alone would hide.
        var corner = place.PointToWorld(new Vector2(1, 2));

        place.SceneObject.SetParentInPlace(hand.SceneObject);
        AssertNear(place.PointToWorld(new Vector2(1, 2)), corner);
        place.SceneObject.SetParentInPlace(null);
        AssertNear(place.PointToWorld(new Vector2(1, 2)), corner);
        AssertNear(place.LocalScale, Vector2.One);
    }

    [Test]
    public void A_stretched_rectangle_keeps_its_edges_under_a_parent_of_another_size()
    {
        var (large, small) = (new SceneObject("Large", isUi: true), new SceneObject("Small", isUi: true));
        (large.Rect.Size, small.Rect.Size, small.Rect.LocalPosition) = (new Vector2(400), new Vector2(100), new Vector2(70, 0));
        var rect = new SceneObject("Button", large, isUi: true).Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.OffsetMin, rect.OffsetMax) =
            (Vector2.Zero, Vector2.One, new Vector2(10, 20), new Vector2(-30, -40));

        // In Large the button runs from -200 + 10 to 200 - 30 across, which is 360 wide. Unchanged
        // offsets would make it 60 by 40 in Small, so they have to be worked out anew.
        rect.SceneObject.SetParentInPlace(small);
        Assert.That(Canvases.AreaIn(large.Rect, rect), Is.EqualTo(new Area(new Vector2(-190, -180), new Vector2(360, 340))));
    }

    private static void AssertNear(Vector2 actual, Vector2 wanted) =>
        Assert.That(Vector2.Distance(actual, wanted), Is.LessThan(0.01f), $"{actual}");
}
