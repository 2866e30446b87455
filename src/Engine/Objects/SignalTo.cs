namespace KeepTheLamp.Engine;

/// <summary>An event that <see cref="Component.Listen"/> can listen to.</summary>
public interface ISignal<TListener> where TListener : Delegate
{
    void Add(TListener listener);

    /// <summary>Nothing happens when it doesn't listen. Of a listener that was added twice, the later one goes.</summary>
    void Remove(TListener listener);
}

/// <summary>What the kinds of <see cref="Signal"/> have in common, whatever their listeners take.</summary>
public abstract class SignalTo<TListener> : IListeners, ISignal<TListener> where TListener : Delegate
{
    public bool IsHeard => Listeners != null;

    protected internal TListener? Listeners { get; internal set; }

    Delegate? IListeners.All
    {
        get => Listeners;
        set => Listeners = (TListener?)value;
    }

    Type IListeners.Kind => typeof(TListener);

    // The first frames run on a thread of their own, while the window begins to listen on another.
    public void Add(TListener listener)
    {
        lock (this) Listeners = (TListener)Delegate.Combine(Listeners, listener);
    }

    public void Remove(TListener listener)
    {
        lock (this) Listeners = (TListener?)Delegate.Remove(Listeners, listener);
    }
}

/// <summary>The listeners of a signal for code that doesn't know its type, such as hot fixes and checks.</summary>
public interface IListeners
{
    /// <summary>One delegate for all of them; empty when nobody listens.</summary>
    Delegate? All { get; set; }

    Type Kind { get; }
}
