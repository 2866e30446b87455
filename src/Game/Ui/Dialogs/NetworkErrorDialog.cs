namespace KeepTheLamp;

/// <summary>Nobody has answered, and nothing goes on without an answer.</summary>
public sealed class NetworkErrorDialog : QBDialogBasic, IShow<string, Action>
{
    public Text msgTF;

    private Action mRetryCallback;

    public void OnShow(string msg, Action retry)
    {
        msgTF.text = msg;
        mRetryCallback = retry;
    }

    public void OnClickRetryBtn()
    {
        Close();
        mRetryCallback();
    }
}
