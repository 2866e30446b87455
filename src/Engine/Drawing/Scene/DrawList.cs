using System.Runtime.InteropServices;

namespace KeepTheLamp.Engine;

/// <summary>All that a camera sees, or all that a sorting group holds, in the order in which it is drawn.</summary>
internal sealed class DrawList
{
    private static readonly Stack<DrawList> spare = new();
    private static readonly Comparison<Item> backToFront = static (one, other) =>
        one.Rank != other.Rank ? one.Rank.CompareTo(other.Rank)
        : one.Depth != other.Depth ? other.Depth.CompareTo(one.Depth)
        : one.Place.CompareTo(other.Place);

    private readonly List<Item> items = [];
    private Color tint = Color.White;

    /// <param name="Rank">Layer and order.</param>
    /// <param name="Place">The place in the tree. It decides between equals, so that they never change their order.</param>
    private readonly record struct Item(long Rank, float Depth, int Place, float Ambient, SceneGraphic? Graphic, DrawList? Group);

    /// <param name="layers">A bit for each layer of objects that shows.</param>
    /// <param name="view">What lies outside is neither sorted nor drawn.</param>
    public void Fill(IReadOnlyList<SceneObject> roots, int layers, Area view)
    {
        Clear();
        for (var i = 0; i < roots.Count; i++) Add(roots[i], layers, view);
        CollectionsMarshal.AsSpan(items).Sort(backToFront);
    }

    public void Draw(Painter painter, Color light)
    {
        foreach (var item in CollectionsMarshal.AsSpan(items))
        {
            var itsLight = Color.Lerp(Color.White, light, item.Ambient) * tint;
            if (item.Group is { } group) group.Draw(painter, itsLight);
            else painter.Show((Graphic: item.Graphic!, Light: itsLight),
                static (lit, painter) => lit.Graphic.Draw(painter, lit.Light * lit.Graphic.color));
        }
    }

    private static long Rank(SortingLayer layer, int order) => ((long)layer << 32) + order;

    private void Clear()
    {
        foreach (var item in CollectionsMarshal.AsSpan(items))
        {
            if (item.Group is not { } group) continue;
            group.Clear();
            spare.Push(group);
        }
        items.Clear();
    }

    private static SortingGroup? GroupOn(SceneObject at)
    {
        // By hand, since this runs for every object in every frame, and GetComponent is several times slower.
        foreach (var component in at.ComponentSpan)
        {
            if (component is SortingGroup { enabled: true } group) return group;
        }
        return null;
    }

    private void Add(SceneObject at, int layers, in Area view)
    {
        // Objects with a rectangle belong to the UI, not to the scene.
        if (!at.IsActiveSelf || at.Transform is RectTransform) return;
        if (GroupOn(at) is { } group) AddGroup(group, layers, view);
        else AddParts(at, layers, view);
    }

    private void AddGroup(SortingGroup group, int layers, in Area view)
    {
        var members = spare.TryPop(out var list) ? list : new DrawList();
        members.AddParts(group.SceneObject, layers, view);
        if (members.items.Count == 0)
        {
            spare.Push(members);
            return;
        }
        members.tint = group.tint;
        foreach (var member in CollectionsMarshal.AsSpan(members.items))
        {
            if (member.Graphic is Sprite piece && group.sortingLayer == SortingLayer.Game) piece.image!.IsOfFigure = true;
        }
        CollectionsMarshal.AsSpan(members.items).Sort(backToFront);
        items.Add(new Item(Rank(group.sortingLayer, group.order), group.Transform.Depth, items.Count, group.ambient, null, members));
    }

    private void AddParts(SceneObject at, int layers, in Area view)
    {
        if ((layers & 1 << at.Layer) != 0)
        {
            foreach (var component in at.ComponentSpan)
            {
                if (component is SceneGraphic { enabled: true } graphic && graphic.MayShowIn(view))
                    items.Add(new Item(Rank(graphic.sortingLayer, graphic.order),
                        at.Transform.Depth, items.Count, graphic.ambient, graphic, null));
            }
        }
        foreach (var child in at.ChildSpan) Add(child, layers, view);
    }
}
