namespace KeepTheLamp;

/// <summary>Asks for the player's first name. The only way out is a name that the server has taken.</summary>
public sealed class NamingUI : BaseUI
{
    private const string TalkAfterwards = "Dialogue044";

    public InputField nameInput;
    public Button confirmBtn;

    public void OnInputValueChange(string typed)
    {
        // Players press Space through the talk before this screen, and the last presses land in the field.
        nameInput.text = typed.TrimStart();
        confirmBtn.interactable = nameInput.text != "";
    }

    public void OnClickComfirm()
    {
        if (PlayerNames.Check(nameInput.text)) ServerDataMgr.Instance.OnPlayerNamingRequest(nameInput.text, ServerDataMgr.FirstName, 0);
    }

    protected override void AddUIEvent()
    {
        AddBtnEvent(confirmBtn, OnClickComfirm);
        nameInput.Changed = OnInputValueChange;
        nameInput.Entered = confirmBtn.Click;
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.onNameChange, OnChangeNameRet);
        nameInput.text = "";
        OnInputValueChange("");
    }

    private void OnChangeNameRet()
    {
        // The answer to the name comes before any talk that waits for this screen to close.
        Tools.Instance.OpenGameTalkDialog(TalkAfterwards, isRunFinishAction: true);
        Close();
    }
}
