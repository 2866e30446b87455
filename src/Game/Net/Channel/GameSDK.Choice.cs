namespace KeepTheLamp;

// For a store with two kinds of account: it logs the player in by itself and then tells the game.
public sealed partial class GameSDK
{
    /// <summary>How long a second choice is refused, unless the store has answered.</summary>
    private const double ChoiceSeconds = 10;

    private double? loginTime;
    private bool isGameCenter;

    public bool IsGameCenter() => isGameCenter;

    public void GameCanterLogin() => Choose(gameCenter: true);

    /// <summary>Chooses the publisher's own account.</summary>
    public void MorvelLogin() => Choose(gameCenter: false);

    /// <param name="message">A <see cref="ChannelAccount"/>.</param>
    public void SDKLoginCallback(string message)
    {
        if (isGameCenter && !message.Contains("gamecentID"))
        {
            UIMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("LoginChooseUI_Refused"));
            return;
        }
        SDKDataMgr.Instance.InitDataInLoginIOS(message);
        loggedIn?.Invoke(Json.Write(new ChannelLogin { data = message }));
        loginTime = null;
    }

    public void SDKLogoutCallback(string _) => LoggedOut.Send();

    /// <param name="message">A code, "#" and the receipt. Only 0 means paid.</param>
    public void IOSSDKPayCallback(string message)
    {
        if (message.Split('#', 2) is [var code, var receipt] && int.TryParse(code, out var number) && number == 0)
            paid?.Invoke(receipt);
    }

    private void Choose(bool gameCenter)
    {
        if (Time.Now - loginTime <= ChoiceSeconds) TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("LoginChooseUI_Wait"));
        else (loginTime, isGameCenter) = (Time.Now, gameCenter);
    }
}
