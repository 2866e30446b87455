namespace KeepTheLamp.Engine;

/// <summary>All signals that one object listens to, so that they can be left at once.</summary>
public sealed class Subscriptions
{
    private readonly List<Action> endings = [];

    public void Add<TListener>(ISignal<TListener> signal, TListener listener) where TListener : Delegate
    {
        signal.Add(listener);
        endings.Add(() => signal.Remove(listener));
    }

    public void End()
    {
        foreach (var end in endings) Guard.Run(end);
        endings.Clear();
    }
}
