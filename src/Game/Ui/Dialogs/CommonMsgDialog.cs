namespace KeepTheLamp;

/// <summary>A dialog with a question and the buttons yes and no.</summary>
public class CommonMsgDialog : QBDialogBasic, IShow<string, Action?>, IShow<string, Action?, Action?>
{
    public Text msgTF;

    private Action? mConfirmCallback;
    private Action? mCancleCallback;

    public void OnShow(string msg, Action? confirm) => OnShow(msg, confirm, null);

    public void OnShow(string msg, Action? confirm, Action? cancel)
    {
        msgTF.text = msg;
        mConfirmCallback = confirm;
        mCancleCallback = cancel;
    }

    public void OnClickOkBtn()
    {
        mConfirmCallback?.Invoke();
        Close();
    }

    public void OnClickCancelBtn()
    {
        mCancleCallback?.Invoke();
        Close();
    }
}
