namespace KeepTheLamp;

/// <summary>A dialog with a question and the buttons yes and no.</summary>
public class CommonMsgDialog : QBDialogBasic, IShow<string, Action?>, IShow<string, Action?, Action?>
{
    public Text msgTF;

    private Action? confirmed;
    private Action? cancelled;

    public void OnShow(string msg, Action? confirm) => OnShow(msg, confirm, null);

    public void OnShow(string msg, Action? confirm, Action? cancel)
    {
        msgTF.text = msg;
        confirmed = confirm;
        cancelled = cancel;
    }

    public void OnClickOkBtn()
    {
        confirmed?.Invoke();
        Close();
    }

    public void OnClickCancelBtn()
    {
        cancelled?.Invoke();
        Close();
    }
}
