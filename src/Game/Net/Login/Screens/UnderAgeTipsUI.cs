namespace KeepTheLamp;

/// <summary>Tells a player who is under age that this account may not play now.</summary>
public sealed class UnderAgeTipsUI : BaseUI
{
    public Button logOutBtn;
    public Button comfirmBtn;
    public Text content;

    protected override void OnCreate()
    {
        base.OnCreate();
        content.text = LanguageConfig.Instance.GetUIStr("AuthenticationUI3");
        AddBtnEvent(logOutBtn, OnClickLogout);
        AddBtnEvent(comfirmBtn, App.Quit);
    }

    /// <summary>
    /// Asks whether to leave the account. This notice stays open below the question, so that closing the question leads back to it.
    /// </summary>
    private static void OnClickLogout()
    {
        var question = new NewTipData();
        question.SetContent(QuillBoxFacade.I18N.GetText("Dialog_Announce_03"));
        question.SetShowItem(NewTipData.Lantern);
        question.SetLeftBtn(QuillBoxFacade.I18N.GetText("Button_OK"), GameSDK.Instance.Logout);
        question.SetRightBtn(QuillBoxFacade.I18N.GetText("Button_Cancel"), App.Quit);
        UIMgr.Instance.Open<NewTipUI>().GenerateTip(question);
    }
}
