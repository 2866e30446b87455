namespace KeepTheLamp;

/// <summary>A dialog with a message and one button.</summary>
public sealed class CommonMsgOneBtnDialog : QBDialogBasic, IShow<string, string, Action?>
{
    public Text msgTF;
    public Text btnTF;

    private Action? onClosed;

    public void OnShow(string msg, string caption, Action? finish)
    {
        msgTF.text = msg;
        btnTF.text = caption;
        onClosed = finish;
    }

    public void OnClickOkBtn()
    {
        onClosed?.Invoke();
        Close();
    }
}
