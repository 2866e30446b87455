using Aether = nkast.Aether.Physics2D.Dynamics;

namespace KeepTheLamp.Engine;

/// <summary>Makes an object move as things do. Its shape are the colliders on it and below it.</summary>
public sealed class Body : Component
{
    private readonly List<Collider> shape = [];
    private Solid? solid;

    /// <summary>Moves only as it is told, and nothing stops it.</summary>
    [Field] public bool isKinematic { get; set => Change(ref field, value); }

    [Field] public float mass { get; set => Change(ref field, value); } = 1;

    /// <summary>1 falls, 0 floats.</summary>
    [Field] public float gravityScale { get; set => Change(ref field, value); } = 1;

    /// <summary>The share of speed and of spin that it loses in a second.</summary>
    [Field] public float drag { get; set => Change(ref field, value); }
    [Field] public float spinDrag { get; set => Change(ref field, value); } = 0.05f;

    /// <summary>Off for whoever stands on his feet.</summary>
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

    /// <summary>It has come to rest.</summary>
    public bool IsAsleep => !Inner.Awake;

    // Colliders of the same object may become active first.
    private Aether.Body Inner => (solid ??= Make()).Inner;

    /// <summary>A push that works at once.</summary>
    public void AddImpulse(Vector2 impulse) => Inner.ApplyLinearImpulse(Physics.ToPoint(impulse));

    /// <summary>A turning force that works for one fixed step.</summary>
    public void AddTorque(float torque) => Inner.ApplyTorque(torque);

    internal Aether.Body Take(Collider part)
    {
        shape.Add(part);
        return Inner;
    }

    internal void Lose(Collider part) => shape.Remove(part);

    /// <summary>Whoever turns round, grows or lifts an arm takes his shape along.</summary>
    internal void FitShape()
    {
        foreach (var part in shape) part.FitShape();
    }

    /// <summary>Whether a step this long could take one of its parts in up to the middle.</summary>
    internal bool MaySkip(float stride)
    {
        foreach (var part in shape)
        {
            if (stride > part.Reach) return true;
        }
        return false;
    }

    /// <summary>What it weighs doesn't depend on its shape.</summary>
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
        // Those that were here before it stood still like walls.
        Collider.JoinBodies(SceneObject);
    }

    protected override void OnInactive() => LeaveSpace();

    // Somebody may have asked for its speed while it was inactive.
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
