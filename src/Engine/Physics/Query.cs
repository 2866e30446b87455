using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace KeepTheLamp.Engine;

/// <summary>One question to the physical space. It answers by calling back, and a closure for each question would be garbage.</summary>
internal static class Query
{
    private const float FarAway = 10000f;

    private static readonly RayCastReportFixtureDelegate meet = Meet;
    private static readonly QueryReportFixtureDelegate reach = Reach;
    private static readonly Comparison<RayHit> nearestFirst = static (one, other) => one.Distance.CompareTo(other.Distance);
    private static readonly List<Collider> aroundStart = [];

    private static int wantedLayers;
    private static float rayLength;
    private static List<RayHit> hits = [];
    private static Area wantedArea;
    private static List<Collider> colliders = [];

    public static void CastRay(Vector2 start, Vector2 direction, float length, int layers, List<RayHit> found)
    {
        found.Clear();
        Find(new Area(start, Vector2.Zero), layers, aroundStart);
        foreach (var collider in aroundStart) found.Add(new RayHit(collider, start, 0f));
        if (length <= 0f || direction == Vector2.Zero) return;

        rayLength = MathF.Min(length, FarAway);
        hits = found;
        Physics.Space.RayCast(meet, Physics.ToPoint(start), Physics.ToPoint(start + Vector2.Normalize(direction) * rayLength));
        found.Sort(nearestFirst);
    }

    public static void Find(Area area, int layers, List<Collider> found)
    {
        found.Clear();
        (wantedArea, wantedLayers, colliders) = (area, layers, found);
        var box = new AABB(Physics.ToPoint(area.Min), Physics.ToPoint(area.Max));
        Physics.Space.QueryAABB(reach, ref box);
    }

    private static float Meet(Fixture fixture, Point point, Point normal, float share)
    {
        var collider = (Collider)fixture.Tag;
        if (IsWanted(collider) && !aroundStart.Contains(collider)) hits.Add(new RayHit(collider, Physics.ToVector(point), share * rayLength));
        return 1f;
    }

    private static bool Reach(Fixture fixture)
    {
        var collider = (Collider)fixture.Tag;
        if (IsWanted(collider) && !colliders.Contains(collider) && Covers(fixture, collider)) colliders.Add(collider);
        return true;
    }

    private static bool Covers(Fixture fixture, Collider collider)
    {
        if (wantedArea.Size != Vector2.Zero) return collider.Bounds.Touches(wantedArea);

        var point = Physics.ToPoint(wantedArea.Min);
        return fixture.TestPoint(ref point);
    }

    private static bool IsWanted(Collider collider) => (wantedLayers & 1 << collider.SceneObject.Layer) != 0;
}
