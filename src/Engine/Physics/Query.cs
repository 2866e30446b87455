/*
 * Each search empties the caller's list, asks Physics.Index for the ids near a ray or box, and
 * tests those candidates one by one. The casts first pass direction and length through Way, and
 * finish with Sort. The index hands out one shared list of ids, so no other search may start while
 * a loop is still reading it.
 */
using nkast.Aether.Physics2D.Collision;

namespace KeepTheLamp.Engine;

/// <summary>
/// Finds colliders by place, ray or moving circle. <see cref="LayerIndex"/> names those that are near, and their exact shapes decide.
/// </summary>
internal static class Query
{
    private const float FarAway = 10000f;
    /// <summary>
    /// Rounding can leave a sliver of gap after a stride, so anything below this counts as contact
    /// and ends the loop in Approach.
    /// </summary>
    private const float Touching = 0.001f;

    /// <summary>
    /// Set by Sort before each sort, as the static comparison can capture no start of its own.
    /// </summary>
    private static Vector2 castFrom;

    // A circle can touch several colliders at distance 0. Then the one nearest to its middle comes first.
    private static readonly Comparison<RayHit> nearestFirst = static (one, other) => one.Distance != other.Distance
        ? one.Distance.CompareTo(other.Distance)
        : Vector2.DistanceSquared(castFrom, one.Point).CompareTo(Vector2.DistanceSquared(castFrom, other.Point));

    public static void CastRay(Vector2 start, Vector2 direction, float length, int layers, List<RayHit> hits, string? exceptTag)
    {
        hits.Clear();
        (direction, length) = Way(direction, length);
        var ray = new RayCastInput
        {
            Point1 = Physics.ToPoint(start),
            Point2 = Physics.ToPoint(start + direction * length),
            MaxFraction = 1f,
        };
        var isPoint = ray.Point1 == ray.Point2;
        // A ray without length has no direction to follow through the trees, so a box of no size
        // around its start is searched instead.
        foreach (var id in isPoint ? Physics.Index.Near(BoxOf(start, start), layers) : Physics.Index.Near(ray, layers))
        {
            var fixture = Physics.Index.FixtureOf(id);
            if (((Collider)fixture.Tag).SceneObject.Tag == exceptTag) continue;
            // Tested first, so a collider around the start is met at distance 0. Otherwise
            // Fraction is a share of the whole ray: 0.25 of a length of 8 gives distance 2.
            if (fixture.TestPoint(ref ray.Point1)) hits.Add(new RayHit((Collider)fixture.Tag, start, 0f));
            else if (!isPoint && fixture.RayCast(out var met, ref ray, childIndex: 0))
                hits.Add(new RayHit((Collider)fixture.Tag, start + direction * (met.Fraction * length), met.Fraction * length));
        }
        Sort(hits, start);
    }

    public static void CastCircle(Vector2 start, float radius, Vector2 direction, float length, int layers, List<RayHit> hits)
    {
        hits.Clear();
        (direction, length) = Way(direction, length);
        var (end, reach) = (start + direction * length, new Vector2(radius));
        foreach (var id in Physics.Index.Near(BoxOf(Vector2.Min(start, end) - reach, Vector2.Max(start, end) + reach), layers))
        {
            if (Approach((Collider)Physics.Index.FixtureOf(id).Tag, start, radius, direction, length) is { } hit) hits.Add(hit);
        }
        Sort(hits, start);
    }

    public static void Find(Area area, int layers, List<Collider> colliders)
    {
        colliders.Clear();
        var box = BoxOf(area.Min, area.Max);
        foreach (var id in Physics.Index.Near(box, layers))
        {
            var fixture = Physics.Index.FixtureOf(id);
            var collider = (Collider)fixture.Tag;
            // With no size, both corners of the box are the sought point.
            if (area.Size == Vector2.Zero ? fixture.TestPoint(ref box.LowerBound) : collider.Bounds.Touches(area)) colliders.Add(collider);
        }
    }

    /// <summary>
    /// Moves a circle up to a collider. No shape is hollow, so a stride that closes the gap as it is now never goes too far.
    /// </summary>
    private static RayHit? Approach(Collider collider, Vector2 start, float radius, Vector2 direction, float length)
    {
        for (var gone = 0f; gone <= length;)
        {
            var middle = start + direction * gone;
            var nearest = collider.NearestPointTo(middle);
            var gap = Vector2.Distance(middle, nearest) - radius;
            if (gap < Touching) return new RayHit(collider, nearest, gone);

            // The share of each unit travelled that closes the gap. With a gap of 2 and a closing
            // of 0.5, the stride is 4. At 0 or below the circle moves along or away from the
            // collider and can't meet it.
            var closing = Vector2.Dot(direction, Vector2.Normalize(nearest - middle));
            if (closing <= 0f) break;
            gone += gap / closing;
        }
        return null;
    }

    /// <summary>
    /// No length or direction gives zero for both, so the casts test only the start. The cap keeps
    /// the end finite even for an infinite length.
    /// </summary>
    private static (Vector2 Direction, float Length) Way(Vector2 direction, float length) =>
        length <= 0f || direction == Vector2.Zero ? default : (Vector2.Normalize(direction), MathF.Min(length, FarAway));

    private static AABB BoxOf(Vector2 min, Vector2 max) => new(Physics.ToPoint(min), Physics.ToPoint(max));

    private static void Sort(List<RayHit> hits, Vector2 start)
    {
        castFrom = start;
        hits.Sort(nearestFirst);
    }
}
