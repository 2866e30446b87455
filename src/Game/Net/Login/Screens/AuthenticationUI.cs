namespace KeepTheLamp;

/// <summary>The form for a legal name and its number.</summary>
public sealed class AuthenticationUI : BaseUI
{
    private const int NameMissing = 1;
    private const int NumberMissing = 2;

    public Button closeBtn;
    public Button confirmBtn;
    public InputField nameInput;
    public InputField idInput;

    protected override void OnCreate()
    {
        base.OnCreate();
        AddBtnEvent(closeBtn, HandlerCloseBtn);
        AddBtnEvent(confirmBtn, HandlerConfireBtn);
    }

    protected override void OnActive()
    {
        base.OnActive();
        // The next one to open it may be somebody else.
        nameInput.text = idInput.text = "";
    }

    private void HandlerConfireBtn()
    {
        if (nameInput.text == "") Remind(NameMissing);
        else if (idInput.text == "") Remind(NumberMissing);
        else ServerDataMgr.Instance.OnAuthenticationRequest(nameInput.text, idInput.text);
    }

    private void HandlerCloseBtn()
    {
        Close();
        if (GameVariable.GameOverReason != 0) App.Quit();
        // The server asks again, and there the player may also leave.
        else if (!VoManger.instance.isAlreadyLogin) GameLoginLogic.instance.DoLoginLogic();
    }

    private static void Remind(int tip) => TipsMgr.Instance.OpenTipOfRow(tip);
}
