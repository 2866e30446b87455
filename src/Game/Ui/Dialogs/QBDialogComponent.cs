namespace KeepTheLamp;

/// <summary>Base of parts of a dialog that have a class of their own, such as a list of items.</summary>
public abstract class QBDialogComponent
{
    protected QBDialogBasic owner = null!;

    public void Initialize(QBDialogBasic dialog)
    {
        owner = dialog;
        DoInitialize();
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    /// <summary>Listens to a signal until the dialog closes. To be called in <see cref="OnShow"/>.</summary>
    protected void Listen<TListener>(ISignal<TListener> signal, TListener listener) where TListener : Delegate =>
        owner.Listen(signal, listener);

    protected virtual void DoInitialize() { }
}
