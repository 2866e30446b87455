namespace KeepTheLamp;

/// <summary>
/// Sends events by name, with up to three arguments. All listeners of a name take the same kinds of things, and are called at once in the
/// order in which they came. The names are in <see cref="NotifyConfig"/>.
/// </summary>
public class QBNotification
{
    public delegate void QBNotificationCallback();
    public delegate void QBNotificationCallback<T>(T arg1);
    public delegate void QBNotificationCallback<T, U>(T arg1, U arg2);
    public delegate void QBNotificationCallback<T, U, V>(T arg1, U arg2, V arg3);

    public sealed class ListenerException(string message) : Exception(message);
    public sealed class BroadcastException(string message) : Exception(message);

    private readonly Dictionary<string, Delegate> eventTable = [];
    private readonly HashSet<string> permanentMessages = [];
    private readonly HashSet<string> sentLater = [];

    public virtual void AddListener(string eventType, QBNotificationCallback handler) => Add(eventType, handler);
    public virtual void AddListener<T>(string eventType, QBNotificationCallback<T> handler) => Add(eventType, handler);
    public virtual void AddListener<T, U>(string eventType, QBNotificationCallback<T, U> handler) => Add(eventType, handler);
    public virtual void AddListener<T, U, V>(string eventType, QBNotificationCallback<T, U, V> handler) => Add(eventType, handler);

    /// <summary>Removes a listener. If it was added twice, the later one goes.</summary>
    public virtual void RemoveListener(string eventType, QBNotificationCallback handler) => Remove(eventType, handler);
    public virtual void RemoveListener<T>(string eventType, QBNotificationCallback<T> handler) => Remove(eventType, handler);
    public virtual void RemoveListener<T, U>(string eventType, QBNotificationCallback<T, U> handler) => Remove(eventType, handler);
    public virtual void RemoveListener<T, U, V>(string eventType, QBNotificationCallback<T, U, V> handler) => Remove(eventType, handler);

    /// <summary>The event of this name, for <see cref="Component.Listen"/>.</summary>
    public ISignal<QBNotificationCallback> On(string eventType) => new Announcements<QBNotificationCallback>(this, eventType);
    public ISignal<QBNotificationCallback<T>> On<T>(string eventType) => new Announcements<QBNotificationCallback<T>>(this, eventType);
    public ISignal<QBNotificationCallback<T, U>> On<T, U>(string eventType) =>
        new Announcements<QBNotificationCallback<T, U>>(this, eventType);

    /// <summary>Calls all present listeners, even one that is removed meanwhile. A listener that throws stops those after it.</summary>
    public virtual void Broadcast(string eventType) => Listeners<QBNotificationCallback>(eventType)?.Invoke();
    public virtual void Broadcast<T>(string eventType, T arg1) =>
        Listeners<QBNotificationCallback<T>>(eventType)?.Invoke(arg1);
    public virtual void Broadcast<T, U>(string eventType, T arg1, U arg2) =>
        Listeners<QBNotificationCallback<T, U>>(eventType)?.Invoke(arg1, arg2);
    public virtual void Broadcast<T, U, V>(string eventType, T arg1, U arg2, V arg3) =>
        Listeners<QBNotificationCallback<T, U, V>>(eventType)?.Invoke(arg1, arg2, arg3);

    /// <summary>
    /// Sends the event once at the end of this frame, however often this is called. The arguments of the first call count.
    /// </summary>
    public virtual void LaterBroadcast(string eventType) => Later(eventType, () => Broadcast(eventType));
    public virtual void LaterBroadcast<T>(string eventType, T arg1) => Later(eventType, () => Broadcast(eventType, arg1));
    public virtual void LaterBroadcast<T, U>(string eventType, T arg1, U arg2) =>
        Later(eventType, () => Broadcast(eventType, arg1, arg2));
    public virtual void LaterBroadcast<T, U, V>(string eventType, T arg1, U arg2, V arg3) =>
        Later(eventType, () => Broadcast(eventType, arg1, arg2, arg3));

    /// <summary>The listeners of this name outlive their scene.</summary>
    public void MarkAsPermanent(string eventType) => permanentMessages.Add(eventType);

    /// <summary>Forgets the listeners of a scene that is gone.</summary>
    public void Cleanup()
    {
        foreach (var eventType in eventTable.Keys)
        {
            if (!permanentMessages.Contains(eventType)) eventTable.Remove(eventType);
        }
    }

    public void PrintEventTable()
    {
        Log.Info("\t\t\t=== MESSENGER PrintEventTable ===");
        foreach (var (eventType, listeners) in eventTable) Log.Info($"\t\t\t{eventType}\t\t{listeners.GetType()}");
        Log.Info("\n");
    }

    private void Add(string eventType, Delegate handler)
    {
        var listeners = eventTable.GetValueOrDefault(eventType);
        if (listeners != null && listeners.GetType() != handler.GetType())
        {
            throw new ListenerException(
                $"Attempting to add listener with inconsistent signature for event type {eventType}. "
                + $"Current listeners have type {listeners.GetType().Name} and listener being added has type {handler.GetType().Name}");
        }
        eventTable[eventType] = Delegate.Combine(listeners, handler);
    }

    private void Remove(string eventType, Delegate handler)
    {
        if (!eventTable.TryGetValue(eventType, out var listeners)) return;
        if (listeners.GetType() != handler.GetType())
        {
            throw new ListenerException(
                $"Attempting to remove listener with inconsistent signature for event type {eventType}. "
                + $"Current listeners have type {listeners.GetType().Name} and listener being removed has type {handler.GetType().Name}");
        }
        if (Delegate.Remove(listeners, handler) is { } rest) eventTable[eventType] = rest;
        else eventTable.Remove(eventType);
    }

    private T? Listeners<T>(string eventType) where T : Delegate
    {
        if (!eventTable.TryGetValue(eventType, out var listeners)) return null;

        return listeners as T ?? throw new BroadcastException(
            $"Broadcasting message \"{eventType}\" but listeners have a different signature than the broadcaster.");
    }

    private void Later(string eventType, Action broadcast)
    {
        if (!sentLater.Add(eventType)) return;

        World.AtEndOfFrame(() =>
        {
            // A listener that throws must not keep the event from being sent in later frames.
            try
            {
                broadcast();
            }
            finally
            {
                sentLater.Remove(eventType);
            }
        });
    }

    private sealed class Announcements<TListener>(QBNotification bus, string name) : ISignal<TListener> where TListener : Delegate
    {
        public void Add(TListener listener) => bus.Add(name, listener);

        public void Remove(TListener listener) => bus.Remove(name, listener);
    }
}
