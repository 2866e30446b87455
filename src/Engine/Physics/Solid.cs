using Aether = nkast.Aether.Physics2D.Dynamics;

namespace KeepTheLamp.Engine;

/// <summary>Keeps an object and its counterpart in the physical space together, whichever of them has moved.</summary>
internal sealed class Solid
{
    private readonly Transform place;
    private readonly Body? body;
    private Vector2 before;
    private Vector2 now;
    private Vector2 shown;
    private float angle;

    /// <param name="body">None for what never moves by itself, such as a wall.</param>
    public Solid(Transform place, Body? body)
    {
        this.place = place;
        this.body = body;
        Inner = Physics.Space.CreateBody(Physics.ToPoint(place.Position), Physics.ToRadians(place.Angle), Aether.BodyType.Static);
        Inner.IgnoreGravity = true;
        Remember();
        Physics.Add(this);
    }

    public Aether.Body Inner { get; }

    public void Remove()
    {
        Physics.Remove(this);
        Physics.Space.Remove(Inner);
    }

    /// <summary>Takes over where somebody has put the object, or else puts it where it really is.</summary>
    public void Settle()
    {
        if (place.Position != shown || place.Angle != angle)
        {
            Inner.SetTransform(Physics.ToPoint(place.Position), Physics.ToRadians(place.Angle));
            Inner.Awake = true;
            Remember();
        }
        else if (shown != now) Put(now);
    }

    public void Prepare()
    {
        Settle();
        if (body is null) return;

        body.FitShape();
        if (Inner is { BodyType: Aether.BodyType.Dynamic, Awake: true })
            Inner.ApplyForce(Physics.ToPoint(new Vector2(0f, -Physics.Gravity * body.gravityScale * Inner.Mass)));
    }

    public void Follow()
    {
        before = now;
        if (body is null || !Inner.Awake) return;

        if (!Inner.FixedRotation) place.Angle = Physics.ToDegrees(Inner.Rotation);
        Put(Physics.ToVector(Inner.Position));
        now = shown;
    }

    public void Show(float share)
    {
        if (before != now) Put(Vector2.Lerp(before, now, share));
    }

    private void Put(Vector2 position)
    {
        place.Position = position;
        shown = place.Position;
        angle = place.Angle;
    }

    private void Remember()
    {
        before = now = shown = place.Position;
        angle = place.Angle;
    }
}
