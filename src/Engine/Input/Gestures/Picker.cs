namespace KeepTheLamp.Engine;

/// <summary>
/// Finds the thing that a finger touches. Only things with a <see cref="Touchable"/> or <see cref="Tappable"/> count, so walls, rooms and
/// the hero don't.
/// </summary>
public static class Picker
{
    private const int AllLayers = -1;

    private static readonly List<Collider> under = Scenes.ScratchList<Collider>();

    /// <summary>
    /// Of several, one that hides the others, then one that moves: actors stand before the furniture. Of equals, the one whose
    /// middle is nearest, so that none is hidden entirely by another.
    /// </summary>
    public static SceneObject? At(Vector2 world)
    {
        Physics.FindAt(world, AllLayers, under);
        SceneObject? picked = null;
        (bool Hides, bool Moves, float Nearness) best = default;
        foreach (var collider in under)
        {
            var thing = Listens(collider.SceneObject) ? collider.SceneObject : collider.Whole;
            if (!Listens(thing)) continue;

            var hides = thing.GetComponent<Touchable>() is { IsActive: true, hidesOthers: true };
            var claim = (hides, thing.GetComponent<Body>() != null, -Vector2.Distance(collider.Bounds.Center, world));
            if (picked == null || claim.CompareTo(best) > 0) (picked, best) = (thing, claim);
        }
        return picked;
    }

    private static bool Listens(SceneObject thing) =>
        thing.GetComponent<Touchable>() is { IsActive: true } || thing.GetComponent<Tappable>() is { IsActive: true };
}
