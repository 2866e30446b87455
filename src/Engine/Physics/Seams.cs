using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace KeepTheLamp.Engine;

/// <summary>
/// Lets actors walk from one floor to the next. They sink into a floor by a hair, so the edge of the next one would stop them like a wall.
/// </summary>
internal static class Seams
{
    private const float HighestEdge = 0.05f;

    public static void LetPass(Contact contact, ref Manifold before)
    {
        var (floor, walker) = contact.FixtureA.Body.BodyType == BodyType.Dynamic
            ? (contact.FixtureB, contact.FixtureA)
            : (contact.FixtureA, contact.FixtureB);
        contact.GetWorldManifold(out var normal, out _);
        var isFromTheSide = MathF.Abs(normal.X) > MathF.Abs(normal.Y);
        if (isFromTheSide && BoxOf(floor).UpperBound.Y - BoxOf(walker).LowerBound.Y < HighestEdge) contact.Enabled = false;
    }

    private static AABB BoxOf(Fixture fixture)
    {
        var place = fixture.Body.GetTransform();
        fixture.Shape.ComputeAABB(out var box, ref place, childIndex: 0);
        return box;
    }
}
