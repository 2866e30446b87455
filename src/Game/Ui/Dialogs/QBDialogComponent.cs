namespace KeepTheLamp;

/// <summary>A part of a dialog that deserves a class of its own, such as a list of items.</summary>
public abstract class QBDialogComponent
{
    protected QBDialogBasic mDialog = null!;

    public void Initialize(QBDialogBasic dialog)
    {
        mDialog = dialog;
        DoInitialize();
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    protected virtual void DoInitialize() { }
}
