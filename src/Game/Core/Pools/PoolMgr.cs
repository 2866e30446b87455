namespace KeepTheLamp;

/// <summary>
/// Keeps objects that are shown and hidden often, such as bullets, sparks and list entries, to use them again. A copy finds back to
/// its pool by its name, which is that of its template.
/// </summary>
public sealed class PoolMgr : SingletonComponent<PoolMgr>
{
    private readonly Dictionary<string, ObjectPool<SceneObject>> pools = new(100);
    private SceneObject? poolRoot;

    /// <summary>The parent of all idle objects, and of those in use that have no other parent. Each scene has a new one.</summary>
    public SceneObject PoolGo => poolRoot != null && !poolRoot.IsDestroyed ? poolRoot : poolRoot = new SceneObject("PoolGo");

    public SceneObject? GetObject(ObjectTemplate? template, Vector2 localPosition, SceneObject? parent = null)
    {
        if (template == null) return null;

        var home = parent != null ? parent : PoolGo;
        var copy = GetObjectPool(template.Name)?.GetObj();
        if (copy != null)
        {
            copy.SetParent(home);
            copy.Transform.LocalPosition = localPosition;
        }
        else
        {
            copy = template.Copy(home, localPosition);
            copy.Name = template.Name;
        }
        copy.SetActive(true);
        return copy;
    }

    /// <summary>Takes an object back into its pool. It must not be given back twice.</summary>
    public void ReuseObject(SceneObject? used)
    {
        if (used == null) return;

        if (!pools.TryGetValue(used.Name, out var pool)) pools[used.Name] = pool = new ObjectPool<SceneObject>();
        used.SetActive(false);
        used.SetParent(PoolGo);
        GeneralUtils.QBReset(used);
        pool.PutObj(used);
    }

    public ObjectPool<SceneObject>? GetObjectPool(string key) => pools.GetValueOrDefault(key);

    public void Clear()
    {
        foreach (var pool in pools.Values) pool.Clear();
        pools.Clear();
    }

    public void ClearPool(string pName) => GetObjectPool(pName)?.Clear();
}
