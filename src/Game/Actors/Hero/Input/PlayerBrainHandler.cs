namespace KeepTheLamp;

/// <summary>Listens to one kind of input on behalf of the hero's brain, from its waking to the hero's end.</summary>
public abstract class PlayerBrainHandler(PlayerBrainBD brain)
{
    protected static QBNotification Notify => QuillBoxFacade.NOTIFY;

    protected PlayerBrainBD Brain => brain;

    public abstract void Initialize();

    protected void Listen<TListener>(ISignal<TListener> signal, TListener listener) where TListener : Delegate =>
        brain.bodyObjectHolder.Listen(signal, listener);
}
