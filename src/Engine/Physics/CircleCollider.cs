/*
 * Gives a collider the form of a circle, taking the scaled x half from the base class as its
 * radius.
 */
using nkast.Aether.Physics2D.Collision.Shapes;

namespace KeepTheLamp.Engine;

public sealed class CircleCollider : Collider
{
    private float reach = 0.5f;

    /// <summary>The radius before the object's scale.</summary>
    [Field] public float radius { get => reach; set => Change(ref reach, value); }

    protected override Vector2 HalfSize => new(radius);

    /// <summary>
    /// Radius 0.5 at scale (2, 1) arrives as half (1, 0.5) and gives radius 1.
    /// </summary>
    private protected override Shape MakeShape(Vector2 middle, Vector2 half, float angle) =>
        new CircleShape(half.X, density: 1f) { Position = Physics.ToPoint(middle) };

    /// <summary>
    /// Half is at least 0.005, so a zero vector is never normalized.
    /// </summary>
    private protected override Vector2 KeepInside(Vector2 point, Vector2 half) =>
        point.Length() > half.X ? Vector2.Normalize(point) * half.X : point;
}
