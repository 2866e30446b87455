namespace KeepTheLamp;

/// <summary>Idle objects of one kind. The one that has waited longest is handed out first.</summary>
public sealed class ObjectPool<T> where T : EngineObject
{
    private readonly Queue<T> queue = new(30);

    /// <summary>Gives an idle object, or null if there is none. Those that have been destroyed meanwhile are skipped.</summary>
    public T? GetObj()
    {
        while (queue.TryDequeue(out var oldest))
            if (!oldest.IsDestroyed) return oldest;
        return null;
    }

    public void PutObj(T used) => queue.Enqueue(used);

    public void Clear()
    {
        while (queue.TryDequeue(out var oldest)) oldest.Destroy();
    }
}
