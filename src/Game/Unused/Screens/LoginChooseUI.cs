namespace KeepTheLamp;

/// <summary>The choice between two kinds of account: that of Game Center, and the publisher's own. Only scripts open it.</summary>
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
