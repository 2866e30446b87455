using Pb;

namespace KeepTheLamp;

/// <summary>
/// A login by name only, without a store, for servers that allow it. The server on this machine doesn't. Only scripts open it.
/// </summary>
public sealed class PCLoginDialog : QBDialogBasic, IShow<Action<GameLoginResponse>>
{
    public InputField nameTF;

    private Action<GameLoginResponse> onLoggedIn;
    private GameHttpRequestProxy? request;

    public void OnShow(Action<GameLoginResponse> answered) => onLoggedIn = answered;

    public void OnClickLoginBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        request?.Dispose();
        request = new GameHttpRequestProxy();
        request.SetProperty(isShowLoadingIcon: true, IfLost.TellPlayer);
        request.SendRequest(GameConst.GameLoginRequest, new GameLoginRequest
        {
            Channel = GlobalConfig.CHANNEL_ID,
            Data = Json.Write(new NameLogin { userName = nameTF.text }),
            Version = App.Version,
        }, GameLoginResponse.Parser, OnReceiveLoginResult);
    }

    private void OnReceiveLoginResult(GameLoginResponse answer)
    {
        onLoggedIn(answer);
        Close();
    }

    private sealed class NameLogin
    {
        public string userName = "";
    }
}
