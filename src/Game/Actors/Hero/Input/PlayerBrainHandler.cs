namespace KeepTheLamp;

/// <summary>Base of the classes that turn one kind of input into commands for the hero.</summary>
public abstract class PlayerBrainHandler(PlayerBrainBD brain)
{
    protected static QBNotification Notify => QuillBoxFacade.NOTIFY;

    protected PlayerBrainBD Brain => brain;

    public abstract void Initialize();

    protected void Listen<TListener>(ISignal<TListener> signal, TListener listener) where TListener : Delegate =>
        brain.bodyObjectHolder.Listen(signal, listener);
}
