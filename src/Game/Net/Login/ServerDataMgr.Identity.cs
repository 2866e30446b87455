using System.Globalization;
using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>Tells the server who the player is, by law and not in the game.</summary>
    public void OnAuthenticationRequest(string name, string id) => Ask(
        GameConst.RpgAuthenticationRequest,
        new AuthenticationRequest
        {
            Name = name,
            Id = id,
            Token = SDKDataMgr.Instance.Token,
            UserId = SDKDataMgr.Instance.UserId.ToString(CultureInfo.InvariantCulture),
        },
        AuthenticationResponse.Parser, OnAuthenticationResponse);

    private void OnAuthenticationResponse(AuthenticationResponse answer)
    {
        if (UIMgr.Instance.CheckUIIsOpen("AuthenticationUI")) UIMgr.Instance.CloseUI("AuthenticationUI");
        GameVariable.PlayerAge = answer.Age;
        // It was all that the login waited for.
        if (!LoginFinish) GameLoginLogic.instance.DoLoginLogic();
    }
}
