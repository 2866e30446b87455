namespace KeepTheLamp;

/// <summary>Asks a new player for a name. It closes only when the server has accepted one.</summary>
public sealed class NamingUI : BaseUI
{
    private const string TalkAfterwards = "Dialogue044";

    /// <summary>Players press keys through the talk before this screen, and the last presses land in the field.</summary>
    private const float DeafSeconds = 0.6f;

    public InputField nameInput;
    public Button confirmBtn;

    private double listensFrom;

    public void OnInputValueChange(string typed)
    {
        nameInput.text = Time.RealNow < listensFrom ? "" : typed.TrimStart();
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
        listensFrom = Time.RealNow + DeafSeconds;
        OnInputValueChange("");
    }

    private void OnChangeNameRet()
    {
        // Begun before any other talk that waits for this screen to close.
        Tools.Instance.OpenGameTalkDialog(TalkAfterwards, isRunFinishAction: true);
        Close();
    }
}
