/*
 * Overrides each virtual method of the event bus with an empty body, so that code holding a
 * QBNotification can go on adding, removing and sending without a null check.
 */
namespace KeepTheLamp;

/// <summary>
/// Replaces <see cref="QBNotification"/> while the program ends. It does nothing, so callers needn't check whether there is one.
/// </summary>
public sealed class QuillBoxNotifyDummyWrap : QBNotification
{
    /// <summary>
    /// The handler is dropped before any signature check, so a mismatched one throws no
    /// ListenerException here.
    /// </summary>
    public override void AddListener(string eventType, QBNotificationCallback handler) { }
    public override void AddListener<T>(string eventType, QBNotificationCallback<T> handler) { }
    public override void AddListener<T, U>(string eventType, QBNotificationCallback<T, U> handler) { }
    public override void AddListener<T, U, V>(string eventType, QBNotificationCallback<T, U, V> handler) { }

    /// <summary>
    /// Each bus has its own table, so a handler added to another instance stays registered there.
    /// </summary>
    public override void RemoveListener(string eventType, QBNotificationCallback handler) { }
    public override void RemoveListener<T>(string eventType, QBNotificationCallback<T> handler) { }
    public override void RemoveListener<T, U>(string eventType, QBNotificationCallback<T, U> handler) { }
    public override void RemoveListener<T, U, V>(string eventType, QBNotificationCallback<T, U, V> handler) { }

    /// <summary>
    /// Listeners added through On, which isn't virtual and still fills the base table, aren't
    /// called either.
    /// </summary>
    public override void Broadcast(string eventType) { }
    public override void Broadcast<T>(string eventType, T arg1) { }
    public override void Broadcast<T, U>(string eventType, T arg1, U arg2) { }
    public override void Broadcast<T, U, V>(string eventType, T arg1, U arg2, V arg3) { }

    /// <summary>
    /// Queues nothing with World.AtEndOfFrame; an event already queued by another bus still goes
    /// out through that bus.
    /// </summary>
    public override void LaterBroadcast(string eventType) { }
    public override void LaterBroadcast<T>(string eventType, T arg1) { }
    public override void LaterBroadcast<T, U>(string eventType, T arg1, U arg2) { }
    public override void LaterBroadcast<T, U, V>(string eventType, T arg1, U arg2, V arg3) { }
}
