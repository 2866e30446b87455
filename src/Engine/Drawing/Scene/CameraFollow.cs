namespace KeepTheLamp.Engine;

/// <summary>
/// Moves the camera of its object after its targets, such as the hero, gently and never beyond the edges of the scene. With several targets
/// it stays between them.
/// </summary>
public sealed class CameraFollow : Component
{
    // After the time of "smoothness", a share of e^-3 of the way is left, which is too little to be seen.
    private const float Haste = 3f;

    private readonly List<Target> targets = [];
    private Vector2 shift;
    private float shakeLeft;

    /// <summary>How many seconds it takes to catch up.</summary>
    public Vector2 smoothness = new(0.15f);

    /// <summary>
    /// The area in the middle of the picture within which a target can move while the camera stands still. As shares of the picture.
    /// </summary>
    public Vector2 window = new(0.15f, 0f);

    /// <summary>How far the middle of the picture is from the targets, as shares of the picture.</summary>
    public Vector2 aim;

    /// <summary>Nothing beyond these is ever shown. In units of the world.</summary>
    public float left = float.NegativeInfinity, right = float.PositiveInfinity;
    public float bottom = float.NegativeInfinity, top = float.PositiveInfinity;

    /// <summary>Whether the camera moves only when <see cref="Move"/> is called.</summary>
    public bool isManual;

    public float shakeSeconds = 0.45f;

    /// <summary>In units of the world.</summary>
    public float shakeReach = 0.16f;

    /// <summary>The one on the camera that shows the scene.</summary>
    public static CameraFollow? Main
    {
        get
        {
            var camera = Camera.Main;
            return camera != null ? camera.GetComponent<CameraFollow>() : null;
        }
    }

    /// <param name="seconds">The time until the target has its full influence.</param>
    public void Add(Transform place, float seconds = 0f, float influenceX = 1f, float influenceY = 1f, Vector2 offset = default)
    {
        Remove(place);
        targets.Add(new Target(place, new Vector2(influenceX, influenceY), offset)
        {
            Weight = seconds > 0f ? 0f : 1f,
            Change = seconds > 0f ? 1f / seconds : 0f,
        });
    }

    /// <param name="seconds">The time until the target has lost its influence.</param>
    public void Remove(Transform place, float seconds = 0f)
    {
        if (seconds <= 0f) targets.RemoveAll(target => target.Place == place);
        else foreach (var target in targets.Where(target => target.Place == place)) target.Change = -1f / seconds;
    }

    /// <inheritdoc cref="Remove"/>
    public void RemoveAll(float seconds = 0f)
    {
        if (seconds <= 0f) targets.Clear();
        else foreach (var target in targets) target.Change = -1f / seconds;
    }

    /// <summary>
    /// Moves the camera to a place at once, as far as the edges of the scene allow. From there it goes on to its targets.
    /// </summary>
    public void JumpTo(Vector2 place) => Transform.Position = KeepInside(place) + shift;

    public void FollowOnly(Transform place)
    {
        targets.Clear();
        Add(place);
    }

    /// <summary>Makes this the only target, and moves the camera there at once.</summary>
    public void BeginAt(Transform place)
    {
        FollowOnly(place);
        Transform.Position = place.Position + aim * View.Size;
    }

    public void Shake() => shakeLeft = shakeSeconds;

    /// <summary>Moves the camera as far as it would go in this time.</summary>
    public void Move(float seconds)
    {
        var place = Transform.Position - shift;
        Weigh(seconds);
        if (targets.Count > 0) place += Toward(place, seconds);
        shift = NextShift(seconds);
        Transform.Position = KeepInside(place) + shift;
    }

    protected override void OnLateFrame()
    {
        if (!isManual) Move(Time.Delta);
    }

    private void Weigh(float seconds)
    {
        for (var i = targets.Count - 1; i >= 0; i--)
        {
            var target = targets[i];
            target.Weight = MathF.Min(target.Weight + target.Change * seconds, 1f);
            if (target.Place == null || target.Weight < 0f) targets.RemoveAt(i);
        }
    }

    private Vector2 Toward(Vector2 place, float seconds)
    {
        var (sum, weights) = (Vector2.Zero, Vector2.Zero);
        foreach (var target in targets)
        {
            var weight = target.Influence * MathF.Max(target.Weight, 0.001f);
            sum += weight * (target.Place.Position + target.Offset + aim * View.Size);
            weights += weight;
        }

        var free = window * View.Size / 2f;
        return new Vector2(
            weights.X > 0f ? Step(sum.X / weights.X - place.X, free.X, smoothness.X, seconds) : 0f,
            weights.Y > 0f ? Step(sum.Y / weights.Y - place.Y, free.Y, smoothness.Y, seconds) : 0f);
    }

    private static float Step(float way, float free, float smoothness, float seconds)
    {
        var outside = way - Math.Clamp(way, -free, free);
        return smoothness > 0f ? outside * (1f - MathF.Exp(-Haste * seconds / smoothness)) : outside;
    }

    private Vector2 NextShift(float seconds)
    {
        shakeLeft = MathF.Max(shakeLeft - seconds, 0f);
        if (shakeLeft == 0f) return Vector2.Zero;

        var reach = shakeReach * shakeLeft / shakeSeconds;
        return reach * new Vector2(MathF.Sin(shakeLeft * 71f), MathF.Sin(shakeLeft * 89f));
    }

    private Vector2 KeepInside(Vector2 place)
    {
        var half = View.Size / 2f;
        return new Vector2(Between(place.X, left + half.X, right - half.X), Between(place.Y, bottom + half.Y, top - half.Y));
    }

    /// <summary>A scene that is smaller than the picture stands in its middle.</summary>
    private static float Between(float value, float low, float high) => low > high ? (low + high) / 2f : Math.Clamp(value, low, high);

    private Area View => GetComponent<Camera>()!.View;

    private sealed class Target(Transform place, Vector2 influence, Vector2 offset)
    {
        public Transform Place => place;
        public Vector2 Influence => influence;
        public Vector2 Offset => offset;

        /// <summary>From 0 to 1.</summary>
        public float Weight { get; set; }

        /// <summary>How much the weight changes in each second.</summary>
        public float Change { get; set; }
    }
}
