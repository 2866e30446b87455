namespace KeepTheLamp.Engine;

/// <summary>Where an object is: units to the right and up, degrees against the clock; a negative x scale faces left.</summary>
public class Transform : Component
{
    private Vector2 localPosition;
    private Vector2 localScale = Vector2.One;
    private float localAngle;
    private Matrix3x2 toWorld;
    private bool isStale = true;

    /// <summary>From the parent's pivot to this one's.</summary>
    public virtual Vector2 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            Physics.Check(value);
            localPosition = value;
            MarkMoved();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>In degrees.</summary>
    public float LocalAngle
    {
        get => localAngle;
        set
        {
            if (localAngle == value) return;
            localAngle = value;
            MarkMoved();
        }
    }

    /// <summary>
    /// Decides what is drawn first among things of the same sorting layer and order: the greater value lies further back.
    /// </summary>
    public float Depth { get; set; }

    public Transform? Parent => SceneObject.Parent is { } parent ? parent.Transform : null;

    public Vector2 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent is { } parent ? parent.PointToLocal(value) : value;
    }

    public float Angle
    {
        get => localAngle + (Parent is { } parent ? parent.Angle : 0);
        set => LocalAngle = value - (Parent is { } parent ? parent.Angle : 0);
    }

    /// <summary>The angle as it is seen on the screen: within a mirrored parent, an object turns the other way round.</summary>
    internal float SeenAngle
    {
        get => Angle * TurningSense;
        set => Angle = value * TurningSense;
    }

    private float TurningSense => Parent?.Scale is { } scale && scale.X * scale.Y < 0 ? -1 : 1;

    /// <summary>The scale in the world: that of this object times those of all its parents.</summary>
    public Vector2 Scale => localScale * (Parent is { } parent ? parent.Scale : Vector2.One);

    public Matrix3x2 ToWorld
    {
        get
        {
            Refresh();
            return toWorld;
        }
    }

    public Vector2 PointToWorld(Vector2 local) => Vector2.Transform(local, ToWorld);

    public Vector2 PointToLocal(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>What hangs on this object moves with it.</summary>
    internal void MarkMoved()
    {
        // A stale place has only stale ones below it, so there is nothing more to tell.
        if (isStale) return;
        isStale = true;
        var children = SceneObject.Children;
        // Things move all the time, and an enumerator each time would be garbage.
        for (var i = 0; i < children.Count; i++) children[i].Transform.MarkMoved();
    }

    /// <summary>Takes the local values that would keep it as it is in the world if it hung on another parent.</summary>
    internal void TakeMeasuresOf(Transform? parent)
    {
        if (!Matrix3x2.Invert(parent == null ? Matrix3x2.Identity : parent.ToWorld, out var toLocal)) return;
        var local = ToWorld * toLocal;
        var isMirrored = Scale.X * (parent == null ? 1 : parent.Scale.X) < 0;
        var width = new Vector2(local.M11, local.M12).Length() * (isMirrored ? -1 : 1);
        LocalPosition = local.Translation;
        if (width == 0) return;
        LocalScale = new Vector2(width, local.GetDeterminant() / width);
        LocalAngle = float.RadiansToDegrees(MathF.Atan2(local.M12 / width, local.M11 / width));
    }

    internal virtual void CopyFrom(Transform other)
    {
        localPosition = other.localPosition;
        localScale = other.localScale;
        localAngle = other.localAngle;
        Depth = other.Depth;
    }

    /// <summary>Works out the local position; the parent is fresh by now.</summary>
    private protected virtual Vector2 Place() => localPosition;

    private protected void Refresh()
    {
        if (!isStale) return;
        var parent = Parent;
        parent?.Refresh();

        toWorld = Matrix3x2.CreateScale(localScale);
        if (localAngle != 0) toWorld *= Matrix3x2.CreateRotation(localAngle * (MathF.PI / 180));
        toWorld.Translation = Place();
        if (parent is not null) toWorld *= parent.toWorld;
        isStale = false;
    }
}
