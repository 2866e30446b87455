/*
 * Gives a collider the form of a rectangle: the base class measures and scales it, then has the
 * shape built and points clamped here.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using PolygonTools = nkast.Aether.Physics2D.Common.PolygonTools;

namespace KeepTheLamp.Engine;

public sealed class BoxCollider : Collider
{
    private Vector2 extent = Vector2.One;

    /// <summary>Width and height before the object's scale.</summary>
    [Field] public Vector2 size { get => extent; set => Change(ref extent, value); }

    protected override Vector2 HalfSize => size / 2f;

    private protected override Shape MakeShape(Vector2 middle, Vector2 half, float angle) =>
        new PolygonShape(PolygonTools.CreateRectangle(half.X, half.Y, Physics.ToPoint(middle), Physics.ToRadians(angle)), density: 1f);

    /// <summary>
    /// Each axis is clamped alone: with half (1, 0.5), the point (3, 0.2) becomes (1, 0.2).
    /// </summary>
    private protected override Vector2 KeepInside(Vector2 point, Vector2 half) => Vector2.Clamp(point, -half, half);
}
