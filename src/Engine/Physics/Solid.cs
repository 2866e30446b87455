using Aether = nkast.Aether.Physics2D.Dynamics;

namespace KeepTheLamp.Engine;

/// <summary>
/// Keeps an object and its counterpart in the physical space together, whichever of them has moved. Between fixed steps the object
/// is shown on its way from the pose before the last step to the one after it.
/// </summary>
internal sealed class Solid
{
    // An object that is moved or turned further than this at once appears at its new place without being shown on the way.
    private const float JumpUnits = 0.5f;
    private const float JumpDegrees = 45f;

    /// <summary>In units a second. A slower body can't pass through a wall between two fixed steps.</summary>
    private const float Fast = 5f;

    private readonly Transform place;
    private readonly Body? body;
    private Pose before;
    private Pose now;
    private Pose shown;
    private Pose shownOnParent;

    private record struct Pose(Vector2 Position, float Angle);

    /// <param name="body">Null for a wall, which never moves by itself.</param>
    public Solid(Transform place, Body? body)
    {
        this.place = place;
        this.body = body;
        Remember();
        before = now = shown;
        Inner = Physics.Space.CreateBody(Physics.ToPoint(now.Position), Physics.ToRadians(now.Angle), Aether.BodyType.Static);
        Inner.IgnoreCCD = true;
        Physics.Add(this);
    }

    public Aether.Body Inner { get; }

    private Pose InWorld => new(place.Position, place.SeenAngle);

    private Pose OnParent => new(place.LocalPosition, place.LocalAngle);

    public void Remove()
    {
        Physics.Remove(this);
        Physics.Space.Remove(Inner);
    }

    /// <summary>Puts the object at the place of its body.</summary>
    public void Settle()
    {
        TakeOver(isStride: false);
        if (before != now) Put(now);
    }

    public void Prepare()
    {
        before = now;
        // An object that only moves along with its parent is shown smoothly by the parent.
        TakeOver(isStride: body is not null && OnParent != shownOnParent);
        if (body is null) return;

        body.FitShape();
        // Continuous collision makes garbage for everything nearby, so only bodies that are fast for their size get it.
        var speed = Inner.LinearVelocity.Length();
        Inner.IsBullet = speed > Fast && body.MaySkip(speed * Time.FixedDelta);
        Inner.IgnoreCCD = !Inner.IsBullet;
        if (Inner is { BodyType: Aether.BodyType.Dynamic, Awake: true })
            Inner.ApplyForce(Physics.ToPoint(new Vector2(0f, -Physics.Gravity * body.gravityScale * Inner.Mass)));
    }

    public void Follow()
    {
        if (body is null || !Inner.Awake) return;

        now.Position = Physics.ToVector(Inner.Position);
        if (Inner.Rotation != Physics.ToRadians(now.Angle)) now.Angle = Physics.ToDegrees(Inner.Rotation);
        if (before != now) Put(now);
    }

    public void Show(float share)
    {
        if (before == now) return;
        TakeOver(isStride: false);
        Put(new Pose(before.Position + (now.Position - before.Position) * share, before.Angle + (now.Angle - before.Angle) * share));
    }

    /// <summary>
    /// Moves the body as the game has moved the object. The object is shown a little behind its body, so only the change counts.
    /// </summary>
    /// <param name="isStride">True when the object was moved in a fixed step, and is to be shown on its way there.</param>
    private void TakeOver(bool isStride)
    {
        var placed = InWorld;
        if (placed == shown) return;

        now = new Pose(placed.Position + (now.Position - shown.Position), placed.Angle + (now.Angle - shown.Angle));
        if (!isStride) before = new Pose(placed.Position + (before.Position - shown.Position), placed.Angle + (before.Angle - shown.Angle));
        if (Vector2.Distance(placed.Position, shown.Position) > JumpUnits) before.Position = now.Position = placed.Position;
        if (MathF.Abs(placed.Angle - shown.Angle) > JumpDegrees) before.Angle = now.Angle = placed.Angle;

        Inner.SetTransform(Physics.ToPoint(now.Position), Physics.ToRadians(now.Angle));
        Inner.Awake = true;
        Remember();
    }

    private void Put(Pose pose)
    {
        place.Position = pose.Position;
        place.SeenAngle = pose.Angle;
        Remember();
    }

    private void Remember() => (shown, shownOnParent) = (InWorld, OnParent);
}
