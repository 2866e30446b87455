namespace KeepTheLamp;

/// <summary>Asks for the player's consent before the login, for a store that wants it first. Only scripts open it.</summary>
public sealed class ClauseUI : BaseUI
{
    public void OnClickConfirmBtn()
    {
        Preferences.Set(GlobalConfig.ClauseAgree, 1);
        GameSDK.Instance.GreementPrivacy();
        GameLoginLogic.instance.DoLoginLogic();
        Close();
    }

    public void OnClickUserAgreementBtn() => AgreementUI.OpenAgreement();

    public void OnClickPrivacyClauseBtn() => AgreementUI.OpenPrivacy();
}
