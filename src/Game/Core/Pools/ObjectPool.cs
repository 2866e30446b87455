namespace KeepTheLamp;

/// <summary>Idle objects of one kind. The one that has waited longest is handed out first.</summary>
public sealed class ObjectPool<T> where T : EngineObject
{
    private readonly Queue<T> queue = new(30);

    public T? GetObj() => queue.TryDequeue(out var oldest) ? oldest : null;

    public void PutObj(T obj) => queue.Enqueue(obj);

    public void Clear()
    {
        while (queue.TryDequeue(out var oldest)) oldest.Destroy();
    }
}
