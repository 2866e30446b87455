namespace KeepTheLamp;

/// <summary>A part of a dialog that deserves a class of its own, such as a list of items.</summary>
public abstract class QBDialogComponent
{
    protected QBDialogBasic mDialog = null!;

    private readonly Subscriptions whileShown = new();

    public void Initialize(QBDialogBasic dialog)
    {
        mDialog = dialog;
        DoInitialize();
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    internal void Hide()
    {
        whileShown.End();
        OnHide();
    }

    /// <summary>From <see cref="OnShow"/>: until the dialog closes.</summary>
    protected void Listen<TListener>(ISignal<TListener> signal, TListener listener) where TListener : Delegate =>
        whileShown.Add(signal, listener);

    protected virtual void DoInitialize() { }
}
