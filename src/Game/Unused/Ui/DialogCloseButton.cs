namespace KeepTheLamp;

/// <summary>Closes its dialog when the close button is pressed. The template connects that button with <see cref="OnClickBtn"/>.</summary>
public sealed class DialogCloseButton : Component
{
    public QBDialogBasic? dialog;

    public void OnClickBtn()
    {
        if (dialog != null) dialog.Close();
    }
}
