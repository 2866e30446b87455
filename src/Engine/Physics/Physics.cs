using Aether = nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace KeepTheLamp.Engine;

/// <summary>The physical space: moves all bodies in each fixed step, and finds the colliders at a place or along a ray.</summary>
public static class Physics
{
    /// <summary>How much faster a falling body gets in each second, in units a second.</summary>
    public const float Gravity = 9.81f;

    private static readonly List<Solid> solids = [];

    internal static LayerIndex Index { get; } = new();

    /// <summary>The world of the physics library. Its gravity is 0, since each body has its own <see cref="Body.gravityScale"/>.</summary>
    internal static Aether.World Space { get; } = new(Index)
    {
        Gravity = Point.Zero,
        ContactManager = { PreSolve = Seams.LetPass, ContactFilter = Contacts.Matters },
    };

    /// <summary>Lets objects of these two layers pass through each other, without any call to triggers.</summary>
    public static void Ignore(string layer, string other) => Index.Ignore(Layers.Number(layer), Layers.Number(other));

    /// <summary>All that a ray meets, nearest first: triggers too, and whatever contains its start, at distance 0.</summary>
    /// <param name="layers">As <see cref="Layers.Mask"/> gives them.</param>
    /// <param name="hits">Emptied first.</param>
    /// <param name="exceptTag">Colliders with this tag are passed over, which in a crowd saves most of the work.</param>
    public static void CastRay(Vector2 start, Vector2 direction, float length, int layers, List<RayHit> hits, string? exceptTag = null) =>
        Query.CastRay(start, direction, length, layers, hits, exceptTag);

    /// <summary>All that a circle touches on its way, nearest first. With a length of 0 that is all within its radius.</summary>
    /// <param name="hits">Emptied first. Each point lies on the collider; each distance is how far the circle had come.</param>
    public static void CastCircle(Vector2 start, float radius, Vector2 direction, float length, int layers, List<RayHit> hits) =>
        Query.CastCircle(start, radius, direction, length, layers, hits);

    /// <summary>Everything that covers a point.</summary>
    /// <param name="colliders">Emptied first.</param>
    public static void FindAt(Vector2 place, int layers, List<Collider> colliders) =>
        Query.Find(new Area(place, Vector2.Zero), layers, colliders);

    /// <summary>Everything that reaches into an upright rectangle.</summary>
    /// <param name="colliders">Emptied first.</param>
    public static void FindIn(Area area, int layers, List<Collider> colliders) => Query.Find(area, layers, colliders);

    internal static void Add(Solid solid) => solids.Add(solid);

    internal static void Remove(Solid solid) => solids.Remove(solid);

    /// <summary>Moves each object from where it was last shown to the place of its body, so that fixed steps see the true places.</summary>
    internal static void Settle()
    {
        foreach (var solid in solids) solid.Settle();
    }

    internal static void Step()
    {
        // By index, since a body that takes on a new shape can add walls to the list.
        for (var i = 0; i < solids.Count; i++) solids[i].Prepare();
        Space.Step(Time.FixedDelta);
        foreach (var solid in solids) solid.Follow();
        Contacts.Tell();
    }

    /// <summary>Shows bodies between their last two places, since frames and fixed steps don't fall together.</summary>
    /// <param name="share">How much of the time until the next fixed step has passed, from 0 to 1.</param>
    internal static void Blend(float share)
    {
        foreach (var solid in solids) solid.Show(share);
    }

    internal static void Reset() => Contacts.Clear();

    /// <summary>
    /// Refuses what comes of a division by zero: a single such place or speed would let all bodies fall through the floor.
    /// </summary>
    /// <exception cref="NotFiniteNumberException"/>
    internal static void Check(Vector2 vector)
    {
        if (!float.IsFinite(vector.X + vector.Y)) throw new NotFiniteNumberException($"{vector} is no place, way or speed.");
    }

    internal static Point ToPoint(Vector2 vector)
    {
        Check(vector);
        return new Point(vector.X, vector.Y);
    }

    internal static Vector2 ToVector(Point point) => new(point.X, point.Y);

    internal static float ToRadians(float degrees) => degrees * (MathF.PI / 180f);

    internal static float ToDegrees(float radians) => radians * (180f / MathF.PI);
}
