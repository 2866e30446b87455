namespace KeepTheLamp;

/// <summary>The form for the player's legal name and identity number, which some countries require.</summary>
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
        // The next person to open it may be another player.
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
        // The rules for minors have ended the game for today.
        if (GameVariable.GameOverReason != 0) App.Quit();
        // The login starts again. The server asks for the form again, and the player can also leave.
        else if (!VoManger.instance.isAlreadyLogin) GameLoginLogic.instance.DoLoginLogic();
    }

    private static void Remind(int tip) => TipsMgr.Instance.OpenTipOfRow(tip);
}
