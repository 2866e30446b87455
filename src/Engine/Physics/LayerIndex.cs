using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace KeepTheLamp.Engine;

/// <summary>
/// Knows roughly where each shape is, with one search tree for each layer. So a crowd costs nothing to a ray that seeks walls,
/// and those who pass through each other are never even compared.
/// </summary>
internal sealed class LayerIndex : IBroadPhase
{
    private readonly DynamicTree<int>?[] trees = new DynamicTree<int>?[32];
    private readonly int[] passThrough = new int[32];
    private readonly List<Entry> entries = [];
    private readonly Stack<int> freeIds = [];
    private readonly List<int> moved = [];
    private readonly List<int> found = [];
    private readonly BroadPhaseQueryCallback collect;
    private readonly BroadPhaseRayCastCallback collectOnRay;
    private DynamicTree<int> searched;
    private int usedLayers;

    private sealed class Entry
    {
        public AABB firstBox;
        public FixtureProxy proxy;
        public DynamicTree<int>? tree;
        public int layer;
        public int node;
    }

    public LayerIndex()
    {
        collect = Collect;
        collectOnRay = CollectOnRay;
    }

    public int ProxyCount => entries.Count - freeIds.Count;

    public void Ignore(int layer, int other)
    {
        passThrough[layer] |= 1 << other;
        passThrough[other] |= 1 << layer;
    }

    public Fixture FixtureOf(int id) => entries[id].proxy.Fixture;

    /// <returns>The ids of the shapes in or near a box, until the next search.</returns>
    public List<int> Near(AABB box, int layers)
    {
        found.Clear();
        for (layers &= usedLayers; layers != 0; layers &= layers - 1) SearchLowest(layers).Query(collect, ref box);
        return found;
    }

    /// <returns>The ids of the shapes on or near a ray, until the next search.</returns>
    public List<int> Near(RayCastInput ray, int layers)
    {
        found.Clear();
        for (layers &= usedLayers; layers != 0; layers &= layers - 1) SearchLowest(layers).RayCast(collectOnRay, ref ray);
        return found;
    }

    public int AddProxy(ref AABB aabb)
    {
        if (!freeIds.TryPop(out var id))
        {
            id = entries.Count;
            entries.Add(new Entry());
        }
        entries[id].firstBox = aabb;
        return id;
    }

    // The physics library calls this after each AddProxy. Only here is the layer known.
    public void SetProxy(int proxyId, ref FixtureProxy proxy)
    {
        var entry = entries[proxyId];
        entry.proxy = proxy;
        entry.layer = ((Collider)proxy.Fixture.Tag).SceneObject.Layer;
        entry.tree = trees[entry.layer] ??= new DynamicTree<int>();
        entry.node = entry.tree.AddProxy(ref entry.firstBox);
        entry.tree.SetUserData(entry.node, proxyId);
        usedLayers |= 1 << entry.layer;
        moved.Add(proxyId);
    }

    public void RemoveProxy(int proxyId)
    {
        var entry = entries[proxyId];
        entry.tree!.RemoveProxy(entry.node);
        (entry.tree, entry.proxy) = (null, default);
        freeIds.Push(proxyId);
    }

    public void MoveProxy(int proxyId, ref AABB aabb, Point displacement)
    {
        var entry = entries[proxyId];
        if (entry.tree!.MoveProxy(entry.node, ref aabb, displacement)) moved.Add(proxyId);
    }

    public void TouchProxy(int proxyId) => moved.Add(proxyId);

    public FixtureProxy GetProxy(int proxyId) => entries[proxyId].proxy;

    public void GetFatAABB(int proxyId, out AABB aabb) => entries[proxyId].tree!.GetFatAABB(entries[proxyId].node, out aabb);

    public bool TestOverlap(int proxyIdA, int proxyIdB)
    {
        GetFatAABB(proxyIdA, out var one);
        GetFatAABB(proxyIdB, out var other);
        return AABB.TestOverlap(ref one, ref other);
    }

    public void UpdatePairs(BroadphaseDelegate callback)
    {
        foreach (var id in moved)
        {
            if (entries[id].tree == null) continue;
            GetFatAABB(id, out var box);
            foreach (var other in Near(box, ~passThrough[entries[id].layer]))
            {
                // The library looks through the contacts of the second one. A floor has many, so the floor comes first.
                if (other != id) callback(other, id);
            }
        }
        moved.Clear();
    }

    // The physics library's own searches know nothing of layers, so the class Query does that. Nothing moves the origin.
    void IBroadPhase<FixtureProxy>.Query(BroadPhaseQueryCallback callback, ref AABB aabb) => throw new NotSupportedException();

    void IBroadPhase<FixtureProxy>.RayCast(BroadPhaseRayCastCallback callback, ref RayCastInput input) => throw new NotSupportedException();

    void IBroadPhase<FixtureProxy>.ShiftOrigin(Point newOrigin) => throw new NotSupportedException();

    private DynamicTree<int> SearchLowest(int layers) => searched = trees[BitOperations.TrailingZeroCount(layers)]!;

    private bool Collect(int node)
    {
        found.Add(searched.GetUserData(node));
        return true;
    }

    private float CollectOnRay(ref RayCastInput ray, int node)
    {
        Collect(node);
        return ray.MaxFraction;
    }
}
