using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace KeepTheLamp.Engine;

/// <summary>Gathers which colliders touched in a fixed step, and tells their components when the step is over.</summary>
internal static class Contacts
{
    private static readonly List<Pair> staying = [];
    private static List<(Pair Pair, bool IsBegin)> news = [];
    private static List<(Pair Pair, bool IsBegin)> telling = [];

    private readonly record struct Pair(Collider One, Collider Other)
    {
        public bool IsTrigger => One.isTrigger || Other.isTrigger;
    }

    /// <summary>
    /// Whether a component wants to know of this contact. Most triggers are only there to be found by rays, and watching them too would
    /// make garbage in every step.
    /// </summary>
    public static bool Matters(Fixture one, Fixture other)
    {
        var pair = PairOf(one, other);
        return !pair.IsTrigger || Listens(pair.One.SceneObject) || Listens(pair.One.Whole)
            || Listens(pair.Other.SceneObject) || Listens(pair.Other.Whole);
    }

    public static bool Begin(Fixture one, Fixture other, Contact contact)
    {
        var pair = PairOf(one, other);
        // An actor that turns round gets a new shape, which touches the same things again. Nobody is told of that.
        if (!news.Remove((pair, false))) news.Add((pair, true));
        return true;
    }

    public static void End(Fixture one, Fixture other, Contact contact) => news.Add((PairOf(one, other), false));

    public static void Tell()
    {
        for (var i = staying.Count - 1; i >= 0; i--)
            if (i < staying.Count) Tell<ITriggerStay>(staying[i], static (handler, other) => handler.OnTriggerStay(other));

        (news, telling) = (telling, news);
        foreach (var (pair, isBegin) in telling)
        {
            if (!pair.IsTrigger)
            {
                if (isBegin) Tell<ICollisionEnter>(pair, static (handler, other) => handler.OnCollisionEnter(other));
            }
            else if (isBegin)
            {
                staying.Add(pair);
                Tell<ITriggerEnter>(pair, static (handler, other) => handler.OnTriggerEnter(other));
            }
            else if (staying.Remove(pair)) Tell<ITriggerExit>(pair, static (handler, other) => handler.OnTriggerExit(other));
        }
        telling.Clear();
    }

    public static void Clear()
    {
        news.Clear();
        staying.Clear();
    }

    private static bool Listens(SceneObject told)
    {
        for (var i = 0; i < told.Components.Count; i++)
        {
            if (told.Components[i] is ITriggerEnter or ITriggerStay or ITriggerExit) return true;
        }
        return false;
    }

    private static Pair PairOf(Fixture one, Fixture other) => new((Collider)one.Tag, (Collider)other.Tag);

    private static void Tell<T>(Pair pair, Action<T, Collider> tell) where T : class
    {
        Tell(pair.One.SceneObject, pair.Other, tell);
        if (pair.One.Whole != pair.One.SceneObject) Tell(pair.One.Whole, pair.Other, tell);
    }

    private static void Tell<T>(SceneObject told, Collider other, Action<T, Collider> tell) where T : class
    {
        for (var i = 0; i < told.Components.Count && told.IsActive; i++)
        {
            if (told.Components[i] is T handler && told.Components[i].IsActive) Guard.Run(handler, other, tell);
        }
    }
}
