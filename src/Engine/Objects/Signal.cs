namespace KeepTheLamp.Engine;

/// <summary>
/// An event that can be handed over: a component listens to it with <see cref="Component.Listen"/>, anything else with
/// <see cref="SignalTo{TListener}.Add"/>. Listeners are called at once, in the order in which they came. One that throws stops
/// those behind it, and the sender; one that leaves meanwhile is still called.
/// </summary>
public sealed class Signal : SignalTo<Action>
{
    public void Send() => Listeners?.Invoke();
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T> : SignalTo<Action<T>>
{
    public void Send(T news) => Listeners?.Invoke(news);
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T1, T2> : SignalTo<Action<T1, T2>>
{
    public void Send(T1 first, T2 second) => Listeners?.Invoke(first, second);
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T1, T2, T3> : SignalTo<Action<T1, T2, T3>>
{
    public void Send(T1 first, T2 second, T3 third) => Listeners?.Invoke(first, second, third);
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T1, T2, T3, T4> : SignalTo<Action<T1, T2, T3, T4>>
{
    public void Send(T1 first, T2 second, T3 third, T4 fourth) => Listeners?.Invoke(first, second, third, fourth);
}
