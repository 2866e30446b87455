namespace KeepTheLamp;

/// <summary>Asks with which kind of account the player logs in. The choice goes to <see cref="QBSDK.OnJXQChoiceLoginType"/>.</summary>
public sealed class LoginDialog : QBDialogBasic, IShow<Action<uint>>
{
    public const uint None = 0, WeChat = 1, QQ = 2;

    private Action<uint> onChosen;

    public void OnShow(Action<uint> chosen) => onChosen = chosen;

    public void OnClickLoginWithNone() => Choose(None);

    public void OnClickLoginWithWeChat() => Choose(WeChat);

    public void OnClickLoginWithQQ() => Choose(QQ);

    private void Choose(uint loginType)
    {
        onChosen(loginType);
        Close();
    }
}
