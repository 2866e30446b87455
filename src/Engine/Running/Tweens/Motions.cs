/*
 * Builds tweens for the usual changes to a transform. Each method returns a new Tween, which
 * enters itself in the running list and is advanced by Tweens.Run; the caller may still set its
 * ease, delay or rounds. Most go through TweenValue, which reads the start when the delay is over
 * and then sets a value between start and goal. The others keep their start in a captured variable
 * that the begin callback fills before the first step. That callback runs once, so a tween that is
 * restarted goes from the same start again.
 */
namespace KeepTheLamp.Engine;

/// <summary>Tweens that move, turn and scale an object. Each starts from where the object is when it begins.</summary>
public static class Motions
{
    public static Tween TweenPosition(this Transform place, Vector2 to, float seconds) =>
        place.TweenValue(() => place.Position, value => place.Position = value, to, seconds);

    /// <summary>
    /// Y is read afresh in each step and written back, so another tween may change it at the same
    /// time. The other tweens of a single axis work alike.
    /// </summary>
    public static Tween TweenX(this Transform place, float to, float seconds) =>
        place.TweenValue(() => place.Position.X, value => place.Position = place.Position with { X = value }, to, seconds);

    public static Tween TweenLocalPosition(this Transform place, Vector2 to, float seconds) =>
        place.TweenValue(() => place.LocalPosition, value => place.LocalPosition = value, to, seconds);

    public static Tween TweenLocalX(this Transform place, float to, float seconds) =>
        place.TweenValue(() => place.LocalPosition.X, value => place.LocalPosition = place.LocalPosition with { X = value }, to, seconds);

    public static Tween TweenLocalY(this Transform place, float to, float seconds) =>
        place.TweenValue(() => place.LocalPosition.Y, value => place.LocalPosition = place.LocalPosition with { Y = value }, to, seconds);

    /// <summary>Moves an object by a distance, in its parent's units. Other things may move it at the same time.</summary>
    public static Tween TweenBy(this Transform place, Vector2 way, float seconds)
    {
        // How much of the way has been added so far. Each step adds only the difference: for a way
        // of 10, shares of 0.3 and then 0.5 add 3 and 2. A share that falls again moves the object
        // back.
        var gone = 0f;
        return new Tween(place, seconds, share =>
        {
            place.LocalPosition += way * (share - gone);
            gone = share;
        });
    }

    public static Tween TweenAnchored(this RectTransform place, Vector2 to, float seconds) =>
        place.TweenValue(() => place.AnchoredPosition, value => place.AnchoredPosition = value, to, seconds);

    public static Tween TweenSize(this RectTransform place, Vector2 to, float seconds) =>
        place.TweenValue(() => place.SizeDelta, value => place.SizeDelta = value, to, seconds);

    public static Tween TweenScale(this Transform place, float to, float seconds) => place.TweenScale(new Vector2(to), seconds);

    public static Tween TweenScale(this Transform place, Vector2 to, float seconds) =>
        place.TweenValue(() => place.LocalScale, value => place.LocalScale = value, to, seconds);

    public static Tween TweenScaleX(this Transform place, float to, float seconds) =>
        place.TweenValue(() => place.LocalScale.X, value => place.LocalScale = place.LocalScale with { X = value }, to, seconds);

    public static Tween TweenScaleY(this Transform place, float to, float seconds) =>
        place.TweenValue(() => place.LocalScale.Y, value => place.LocalScale = place.LocalScale with { Y = value }, to, seconds);

    /// <summary>
    /// Goes straight from number to number, not the shorter way round: a start of 350 and a goal of
    /// 10 turn back by 340 degrees.
    /// </summary>
    public static Tween TweenAngle(this Transform place, float to, float seconds) =>
        place.TweenValue(() => place.LocalAngle, value => place.LocalAngle = value, to, seconds);

    /// <summary>Straight from point to point of the world, at one speed all the way.</summary>
    public static Tween TweenPath(this Transform place, IEnumerable<Vector2> points, float seconds)
    {
        // The first place is kept free for the object's own position, which is known only when the
        // tween begins. The points are copied now, so later changes to the caller's list have no
        // effect.
        Vector2[] path = [default, .. points];
        var length = 0f;
        // The end is set to the last point itself, free of rounding. With no points, that is the
        // object's own position, and it stays there.
        return new Tween(place, seconds, share => place.Position = share >= 1 ? path[^1] : Along(path, share * length), () =>
        {
            path[0] = place.Position;
            for (var i = 1; i < path.Length; i++) length += Vector2.Distance(path[i - 1], path[i]);
        }).Ease(Ease.Linear);
    }

    /// <summary>Lets an object jump up and down on the spot.</summary>
    public static Tween TweenJumps(this Transform place, float height, int jumps, float seconds)
    {
        var ground = 0f;
        return new Tween(place, seconds, share =>
        {
            // The fraction is how far the current jump has come, and 4 * f * (1 - f) is a parabola
            // that is 0 at both ends and 1 in the middle. With two jumps, a share of 0.25 gives
            // 0.5, the full height; a share of 1 gives 0, the ground.
            var flight = share * jumps % 1;
            place.LocalPosition = place.LocalPosition with { Y = ground + height * 4 * flight * (1 - flight) };
        }, () => ground = place.LocalPosition.Y).Ease(Ease.Linear);
    }

    /// <summary>Lets the scale swing to and fro, less each time, and end as it began.</summary>
    public static Tween ShakeScale(this Transform place, Vector2 strength, int swings, float seconds)
    {
        var rest = Vector2.One;
        // With 4 swings and a strength of 0.2, the first peak adds 0.2 * 0.875 = 0.175 and the
        // second takes off 0.2 * 0.625 = 0.125.
        return new Tween(place, seconds, share => place.LocalScale = rest + strength * Swing(share, swings) * (1 - share),
            () => rest = place.LocalScale).Ease(Ease.Linear);
    }

    /// <summary>Lets the angle swing to and fro, equally far each time, and end as it began.</summary>
    public static Tween ShakeAngle(this Transform place, float degrees, int swings, float seconds)
    {
        var rest = 0f;
        return new Tween(place, seconds, share => place.LocalAngle = rest + degrees * Swing(share, swings),
            () => rest = place.LocalAngle).Ease(Ease.Linear);
    }

    /// <summary>
    /// Each swing is half a wave, so the side changes from one to the next. The number of swings is
    /// whole, and SinPi is exactly 0 for whole numbers; ShakeAngle, which does not fade, relies on
    /// this to end at rest.
    /// </summary>
    private static float Swing(float share, int swings) => float.SinPi(share * swings);

    /// <summary>
    /// Takes whole stretches off the distance until the rest lies within one. On a path (0,0),
    /// (3,0), (3,4), a distance of 3.5 leaves 0.5 of the second stretch of 4, which gives (3, 0.5).
    /// Stretches without length are passed over, as they would divide by zero.
    /// </summary>
    private static Vector2 Along(Vector2[] path, float distance)
    {
        for (var i = 1; i < path.Length; i++)
        {
            var stretch = Vector2.Distance(path[i - 1], path[i]);
            if (stretch > 0 && distance < stretch) return Vector2.Lerp(path[i - 1], path[i], distance / stretch);
            distance -= stretch;
        }
        return path[^1];
    }
}
