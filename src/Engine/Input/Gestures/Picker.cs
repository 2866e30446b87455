namespace KeepTheLamp.Engine;

/// <summary>Finds the thing that a finger means. Only what listens counts: walls, rooms and the hero let it through.</summary>
public static class Picker
{
    private const int AllLayers = -1;

    private static readonly List<Collider> under = Scenes.ScratchList<Collider>();

    /// <summary>Of several, the one that is drawn in front; of equals, the one whose middle is nearest.</summary>
    public static SceneObject? At(Vector2 world)
    {
        Physics.FindAt(world, AllLayers, under);
        SceneObject? picked = null;
        ((SortingLayer, int) Rank, float Nearness) best = default;
        foreach (var collider in under)
        {
            var thing = Listens(collider.SceneObject) ? collider.SceneObject : collider.Whole;
            if (!Listens(thing)) continue;

            var claim = (RankOf(thing), -Vector2.Distance(collider.Bounds.Center, world));
            if (picked == null || claim.CompareTo(best) > 0) (picked, best) = (thing, claim);
        }
        return picked;
    }

    private static bool Listens(SceneObject thing) =>
        thing.GetComponent<Touchable>() is { IsActive: true } || thing.GetComponent<Tappable>() is { IsActive: true };

    /// <summary>That of its rearmost picture: a mark that floats over a chest doesn't bring the chest before the people.</summary>
    private static (SortingLayer, int) RankOf(SceneObject thing) =>
        RankOfGroupAround(thing) ?? thing.GetComponentsBelow<SceneGraphic>()
            .Select(graphic => RankOfGroupAround(graphic.SceneObject) ?? (graphic.sortingLayer, graphic.order)).DefaultIfEmpty().Min();

    private static (SortingLayer, int)? RankOfGroupAround(SceneObject part) =>
        part.GetComponentAbove<SortingGroup>() is { enabled: true } group ? (group.sortingLayer, group.order) : null;
}
