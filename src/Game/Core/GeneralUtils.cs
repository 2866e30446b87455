namespace KeepTheLamp;

/// <summary>Small functions that could serve any game.</summary>
public static partial class GeneralUtils
{
    public static T? GetRandomElementInArray<T>(T[]? array) => GetRandomElementInList(array);

    public static T? GetRandomElementInList<T>(IReadOnlyList<T>? list) =>
        list is { Count: > 0 } ? list[Dice.Range(0, list.Count)] : default;

    public static void ShuffleArray<T>(T[] array) => ShuffleList(array);

    /// <summary>Shuffles a list so that no element keeps its place.</summary>
    public static void ShuffleList<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = Dice.Range(0, i);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    public static void QBReset(SceneObject target)
    {
        target.Transform.LocalPosition = Vector2.Zero;
        target.Transform.LocalAngle = 0;
        target.Transform.LocalScale = Vector2.One;
    }

    public static SceneObject? QBCloneFromPool(ObjectTemplate? template, Vector2 position = default) =>
        PoolMgr.Instance.GetObject(template, position);

    public static void QBRecylseToPool(SceneObject? target) => PoolMgr.Instance.ReuseObject(target);

    /// <param name="angle">In degrees from the right, against the clock.</param>
    public static Vector2 GetDirectionWithAngle2D(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        return new Vector2(cos, sin);
    }

    /// <summary>A random place in the rectangle that reaches this far to each side.</summary>
    public static Vector2 GetRoundPos2D(Vector2 center, float rangeX, float rangeY) =>
        center + new Vector2(Dice.Range(-rangeX, rangeX), Dice.Range(-rangeY, rangeY));

    public static void QBResetVelocity2D(SceneObject target) => target.GetComponent<Body>()!.Velocity = Vector2.Zero;
}
