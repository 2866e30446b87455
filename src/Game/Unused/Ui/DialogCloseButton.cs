namespace KeepTheLamp;

/// <summary>For a close button that its template binds to <see cref="OnClickBtn"/>.</summary>
public sealed class DialogCloseButton : Component
{
    public QBDialogBasic? dialog;

    public void OnClickBtn()
    {
        if (dialog != null) dialog.Close();
    }
}
