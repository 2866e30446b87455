using Aether = nkast.Aether.Physics2D.Dynamics;

namespace KeepTheLamp.Engine;

/// <summary>Lets an object fall, be pushed and be stopped by others. Its shape is made of the colliders on it and below it.</summary>
public sealed class Body : Component
{
    private readonly List<Collider> shape = [];
    private Solid? solid;

    /// <summary>Moves only as the code moves it: nothing stops or pushes it, and it doesn't fall.</summary>
    [Field] public bool isKinematic { get; set => Change(ref field, value); }

    [Field] public float mass { get; set => Change(ref field, value); } = 1;

    /// <summary>1 falls, 0 floats.</summary>
    [Field] public float gravityScale { get; set => Change(ref field, value); } = 1;

    /// <summary>The share of its speed that it loses in a second; <see cref="spinDrag"/> is the same for turning.</summary>
    [Field] public float drag { get; set => Change(ref field, value); }
    [Field] public float spinDrag { get; set => Change(ref field, value); } = 0.05f;

    /// <summary>False for actors, which stay upright.</summary>
    [Field] public bool canTurn { get; set => Change(ref field, value); } = true;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity
    {
        get => Physics.ToVector(Inner.LinearVelocity);
        set => Inner.LinearVelocity = Physics.ToPoint(value);
    }

    /// <summary>Degrees a second, against the clock.</summary>
    public float AngularVelocity
    {
        get => Physics.ToDegrees(Inner.AngularVelocity);
        set => Inner.AngularVelocity = Physics.ToRadians(value);
    }

    /// <summary>The body lies still, so that the physics spare themselves the work.</summary>
    public bool IsAsleep => !Inner.Awake;

    // Colliders of the same object may become active first.
    private Aether.Body Inner => (solid ??= Make()).Inner;

    /// <summary>Pushes the body, which changes its speed at once.</summary>
    public void AddImpulse(Vector2 impulse) => Inner.ApplyLinearImpulse(Physics.ToPoint(impulse));

    /// <summary>Turns the body with a force that lasts for one fixed step.</summary>
    public void AddTorque(float torque) => Inner.ApplyTorque(torque);

    internal Aether.Body Take(Collider part)
    {
        shape.Add(part);
        return Inner;
    }

    internal void Lose(Collider part) => shape.Remove(part);

    /// <summary>
    /// Lets the shape follow the objects of the colliders, which may have been mirrored, scaled or moved by an animation.
    /// </summary>
    internal void FitShape()
    {
        foreach (var part in shape) part.FitShape();
    }

    /// <summary>Whether the body moves so far in one fixed step that one of its parts could end up half within a wall.</summary>
    internal bool MaySkip(float stride)
    {
        foreach (var part in shape)
        {
            if (stride > part.Reach) return true;
        }
        return false;
    }

    /// <summary>Sets the mass to <see cref="mass"/>, since the physics library works out another one from the shape.</summary>
    internal void Weigh()
    {
        if (isKinematic || shape.Count == 0) return;

        Inner.ResetMassData();
        var inertia = Inner.Inertia * mass / Inner.Mass;
        Inner.Mass = mass;
        if (canTurn) Inner.Inertia = inertia;
    }

    protected override void OnActive()
    {
        _ = Inner;
        // Colliders that became active before this body are still walls.
        Collider.JoinBodies(SceneObject);
    }

    protected override void OnInactive() => LeaveSpace();

    // Reading its speed while it was inactive has put it into the physical space again.
    protected override void OnDestroy() => LeaveSpace();

    private void LeaveSpace()
    {
        solid?.Remove();
        solid = null;
    }

    private Solid Make()
    {
        var made = new Solid(Transform, this);
        Adjust(made.Inner);
        return made;
    }

    private void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;

        setting = value;
        if (solid == null) return;

        Adjust(solid.Inner);
        Weigh();
        solid.Inner.Awake = true;
    }

    private void Adjust(Aether.Body inner)
    {
        inner.BodyType = isKinematic ? Aether.BodyType.Kinematic : Aether.BodyType.Dynamic;
        inner.LinearDamping = drag;
        inner.AngularDamping = spinDrag;
        inner.FixedRotation = !canTurn;
    }
}
