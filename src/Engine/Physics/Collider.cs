using nkast.Aether.Physics2D.Collision.Shapes;
using Aether = nkast.Aether.Physics2D.Dynamics;

namespace KeepTheLamp.Engine;

/// <summary>A shape that stops bodies. Without a <see cref="Body"/> on its object or above, it stands still like a wall.</summary>
public abstract class Collider : Component
{
    private const float Smallest = 0.005f;

    private Aether.Body inner;
    private Aether.Fixture? fixture;
    private Solid? wall;
    private (Vector2 Middle, Vector2 Half, float Angle) shaped;

    private Vector2 middle;
    private bool letsThrough;
    private float grip = 0.4f;
    private float spring;

    /// <summary>From the object to the middle of the shape, before the object's scale.</summary>
    [Field] public Vector2 offset { get => middle; set => Change(ref middle, value); }

    /// <summary>Stops nobody, but tells <see cref="ITriggerEnter"/> who has come into it.</summary>
    [Field] public bool isTrigger { get => letsThrough; set => Change(ref letsThrough, value); }

    [Field] public float friction { get => grip; set => Change(ref grip, value); }

    /// <summary>0 stays where it falls, 1 bounces back to the height from which it fell.</summary>
    [Field] public float bounce { get => spring; set => Change(ref spring, value); }

    /// <summary>The body of which this collider is a part; null for a wall.</summary>
    public Body? Body { get; private set; }

    /// <summary>The object of its body, such as the zombie that an arm belongs to; of a wall, the object itself.</summary>
    public SceneObject Whole => Body is null ? SceneObject : Body.SceneObject;

    /// <summary>The upright rectangle around it, in the world.</summary>
    public Area Bounds
    {
        get
        {
            var half = HalfSize * Vector2.Abs(Transform.Scale);
            return new Area(Transform.PointToWorld(offset) - half, 2f * half);
        }
    }

    /// <summary>The distance from the middle of the shape to its nearest side, in the world.</summary>
    internal float Reach => MathF.Min(shaped.Half.X, shaped.Half.Y);

    /// <summary>Half of its width and height, before the object's scale.</summary>
    protected abstract Vector2 HalfSize { get; }

    /// <summary>Finds the colliders that reach into the rectangle around this one.</summary>
    /// <param name="colliders">Emptied first.</param>
    public void FindTouching(int layers, List<Collider> colliders)
    {
        Physics.FindIn(Bounds, layers, colliders);
        colliders.Remove(this);
    }

    /// <summary>To be called when the object may have got another body, on itself or above.</summary>
    internal static void JoinBodies(SceneObject root)
    {
        // The UI has no colliders.
        if (root.Transform is RectTransform) return;
        foreach (var part in root.GetComponentsBelow<Collider>())
        {
            if (!part.IsActive || part.Body == part.SceneObject.GetComponentAbove<Body>()) continue;
            part.OnInactive();
            part.OnActive();
        }
    }

    internal void FitShape()
    {
        var (place, half, angle) = Measure();
        // Less than a millimetre comes from rounding.
        if (Vector2.Distance(place, shaped.Middle) + Vector2.Distance(half, shaped.Half) > 0.001f || MathF.Abs(angle - shaped.Angle) > 0.1f)
            Reshape();
    }

    /// <summary>To be called when its object has got another layer. Other things stop it now, and what it stood on may not.</summary>
    internal void FollowLayer()
    {
        if (fixture == null) return;
        Reshape();
        inner.Awake = true;
    }

    /// <summary>The point of this shape that is nearest to a point of the world; the point itself, if it lies inside.</summary>
    internal Vector2 NearestPointTo(Vector2 point)
    {
        var toWorld = Matrix3x2.CreateRotation(Physics.ToRadians(shaped.Angle) + inner.Rotation);
        toWorld.Translation = Physics.ToVector(inner.GetWorldPoint(Physics.ToPoint(shaped.Middle)));
        Matrix3x2.Invert(toWorld, out var toShape);
        return Vector2.Transform(KeepInside(Vector2.Transform(point, toShape), shaped.Half), toWorld);
    }

    /// <summary>Sets a field that the shape depends on, and makes the shape anew if there is one.</summary>
    private protected void Change<T>(ref T measure, T value)
    {
        measure = value;
        if (fixture != null) Reshape();
    }

    private void Reshape()
    {
        RemoveShape();
        AddShape();
    }

    /// <param name="middle">As seen from the body, like the angle in degrees.</param>
    /// <param name="half">Half of its width and height.</param>
    private protected abstract Shape MakeShape(Vector2 middle, Vector2 half, float angle);

    /// <summary>The nearest point of the shape when it stands upright around (0, 0).</summary>
    private protected abstract Vector2 KeepInside(Vector2 point, Vector2 half);

    protected override void OnActive()
    {
        Body = SceneObject.GetComponentAbove<Body>();
        inner = Body is null ? (wall = new Solid(Transform, null)).Inner : Body.Take(this);
        AddShape();
    }

    protected override void OnInactive()
    {
        RemoveShape();
        Body?.Lose(this);
        wall?.Remove();
        wall = null;
    }

    private void AddShape()
    {
        shaped = Measure();
        var shape = MakeShape(shaped.Middle, shaped.Half, shaped.Angle);
        fixture = new Aether.Fixture(shape) { Tag = this, Friction = friction, Restitution = bounce };
        inner.Add(fixture);
        fixture.IsSensor = isTrigger;
        fixture.OnCollision += Contacts.Begin;
        fixture.OnSeparation += Contacts.End;
        Body?.Weigh();
    }

    /// <summary>As seen from the body: its middle, half of its width and height, and its angle.</summary>
    private (Vector2 Middle, Vector2 Half, float Angle) Measure()
    {
        var root = Whole.Transform;
        var place =
            Vector2.Transform(Transform.PointToWorld(offset) - root.Position, Matrix3x2.CreateRotation(Physics.ToRadians(-root.SeenAngle)));
        return (place, Vector2.Max(HalfSize * Vector2.Abs(Transform.Scale), new Vector2(Smallest)), Transform.SeenAngle - root.SeenAngle);
    }

    private void RemoveShape()
    {
        // The shape may have been removed together with its body.
        if (fixture?.Body is { World: not null } body) body.Remove(fixture);
        // The physics library keeps old bodies for a while, and with the tag it would keep their whole scene in memory.
        fixture?.Tag = null;
        fixture = null;
    }
}
