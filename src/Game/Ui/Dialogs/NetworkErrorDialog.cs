namespace KeepTheLamp;

/// <summary>Says that the server hasn't answered, and offers to try again. The game can't go on without the answer.</summary>
public sealed class NetworkErrorDialog : QBDialogBasic, IShow<string, Action>
{
    public Text msgTF;

    private Action onRetry;

    public void OnShow(string msg, Action retry)
    {
        msgTF.text = msg;
        onRetry = retry;
    }

    public void OnClickRetryBtn()
    {
        Close();
        onRetry();
    }
}
