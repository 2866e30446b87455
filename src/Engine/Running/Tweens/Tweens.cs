namespace KeepTheLamp.Engine;

/// <summary>All running tweens. The everyday ones are in <see cref="Motions"/> and <see cref="Fades"/>.</summary>
public static class Tweens
{
    private static readonly List<Tween> running = [];

    /// <summary>Stops every tween of a component, or of an object with all its components.</summary>
    public static void KillTweens(this EngineObject owner)
    {
        foreach (var tween in running)
        {
            if (ReferenceEquals(tween.Owner, owner) || (tween.Owner is Component part && ReferenceEquals(part.SceneObject, owner)))
                tween.Kill();
        }
    }

    /// <summary>Changes a number from what it is when the tween begins.</summary>
    public static Tween TweenValue(this EngineObject owner, Func<float> get, Action<float> set, float to, float seconds)
    {
        var from = 0f;
        return new Tween(owner, seconds, t => set(from + (to - from) * t), () => from = get());
    }

    /// <summary>Changes a place, way or size from what it is when the tween begins.</summary>
    public static Tween TweenValue(this EngineObject owner, Func<Vector2> get, Action<Vector2> set, Vector2 to, float seconds)
    {
        var from = Vector2.Zero;
        return new Tween(owner, seconds, t => set(from + (to - from) * t), () => from = get());
    }

    /// <summary>Changes a colour from what it is when the tween begins.</summary>
    public static Tween TweenValue(this EngineObject owner, Func<Color> get, Action<Color> set, Color to, float seconds)
    {
        var from = to;
        return new Tween(owner, seconds, t => set(Color.Lerp(from, to, t)), () => from = get());
    }

    /// <summary>A timer. Unlike <see cref="Component.After"/> it goes on while its owner is inactive.</summary>
    public static Tween TweenNothing(this EngineObject owner, float seconds) => new(owner, seconds, static _ => { });

    internal static void Add(Tween tween) => running.Add(tween);

    internal static void Run()
    {
        // A tween that is added meanwhile begins in the next frame.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = running[i];
            if (tween.IsOver) continue;
            try
            {
                tween.Advance();
            }
            catch (Exception fault)
            {
                Log.Exception(fault);
                tween.Kill();
            }
        }
        running.RemoveAll(static tween => tween.IsOver);
    }

    internal static void Clear() => running.Clear();
}
