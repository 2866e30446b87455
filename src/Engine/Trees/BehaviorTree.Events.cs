/*
 * Keeps one combined delegate for each pair of event name and delegate type, and calls its
 * handlers one by one through Guard. The public overloads differ just in the number of arguments;
 * they all go through Register, Unregister and HandlersOf, which build the same key. Delegates are
 * immutable, so a handler that registers or unregisters during a send affects the next send, not
 * the one under way.
 */
namespace KeepTheLamp.Engine;

// Events of one tree, by name. Sending one calls at once all handlers that were registered with the same name and argument types.
public sealed partial class BehaviorTree
{
    /// <summary>
    /// The type is that of the delegate, such as Action&lt;int&gt;, so sending a long under the
    /// same name doesn't reach that handler. A value is null once its last handler is gone.
    /// </summary>
    private readonly Dictionary<(string Name, Type Kind), Delegate?> handlers = [];

    public void RegisterEvent(string name, Action handler) => Register(name, handler);

    public void RegisterEvent<T>(string name, Action<T> handler) => Register(name, handler);

    public void RegisterEvent<T1, T2>(string name, Action<T1, T2> handler) => Register(name, handler);

    public void RegisterEvent<T1, T2, T3>(string name, Action<T1, T2, T3> handler) => Register(name, handler);

    public void UnregisterEvent(string name, Action handler) => Unregister(name, handler);

    public void UnregisterEvent<T>(string name, Action<T> handler) => Unregister(name, handler);

    public void UnregisterEvent<T1, T2>(string name, Action<T1, T2> handler) => Unregister(name, handler);

    public void UnregisterEvent<T1, T2, T3>(string name, Action<T1, T2, T3> handler) => Unregister(name, handler);

    public void SendEvent(string name)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(HandlersOf<Action>(name))) Guard.Run(handler);
    }

    public void SendEvent<T>(string name, T argument) => Guard.Tell(HandlersOf<Action<T>>(name), argument);

    public void SendEvent<T1, T2>(string name, T1 first, T2 second)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(HandlersOf<Action<T1, T2>>(name))) Guard.Run(first, second, handler);
    }

    public void SendEvent<T1, T2, T3>(string name, T1 first, T2 second, T3 third)
    {
        // The arguments travel as a tuple so that the lambda can be static and captures nothing.
        foreach (var handler in Delegate.EnumerateInvocationList(HandlersOf<Action<T1, T2, T3>>(name)))
            Guard.Run(handler, (first, second, third), static (handler, sent) => handler(sent.first, sent.second, sent.third));
    }

    private T? HandlersOf<T>(string name) where T : Delegate => (T?)handlers.GetValueOrDefault((name, typeof(T)));

    /// <summary>
    /// Registering the same handler twice makes it run twice, and each Unregister takes away one of
    /// these, the latest first.
    /// </summary>
    private void Register<T>(string name, T handler) where T : Delegate =>
        handlers[(name, typeof(T))] = Delegate.Combine(HandlersOf<T>(name), handler);

    private void Unregister<T>(string name, T handler) where T : Delegate =>
        handlers[(name, typeof(T))] = Delegate.Remove(HandlersOf<T>(name), handler);
}
