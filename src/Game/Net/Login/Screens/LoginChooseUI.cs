namespace KeepTheLamp;

/// <summary>For a host that knows two kinds of account: that of Game Center, and the publisher's own.</summary>
public sealed class LoginChooseUI : BaseUI
{
    public void OnClickGameCenterBtn()
    {
        Close();
        GameSDK.Instance.GameCanterLogin();
    }

    public void OnClickMorvelBtn()
    {
        Close();
        GameSDK.Instance.MorvelLogin();
    }
}
