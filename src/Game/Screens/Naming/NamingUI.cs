namespace KeepTheLamp;

/// <summary>Asks a new player for a name. It closes only when the server has accepted one.</summary>
public sealed class NamingUI : BaseUI
{
    private const string TalkAfterwards = "Dialogue044";

    public InputField nameInput;
    public Button confirmBtn;

    /// <summary>
    /// The field waits until E has rested. Players tap it through the talk before this screen, and the last taps would land in their name.
    /// </summary>
    private double writesFrom;

    public void OnInputValueChange(string typed)
    {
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
        writesFrom = Time.RealNow + GameTalkUI.RestSeconds;
        OnInputValueChange("");
    }

    // In each frame, so that the player can also go on writing after Escape or a click beside the field: there is no other way on.
    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.E)) writesFrom = Time.RealNow + GameTalkUI.RestSeconds;
        if (Time.RealNow >= writesFrom && confirmBtn.GetComponent<Shortcut>()!.IsInReach) Pointers.Select(nameInput.SceneObject);
    }

    private void OnChangeNameRet()
    {
        // Begun before any other talk that waits for this screen to close.
        Tools.Instance.OpenGameTalkDialog(TalkAfterwards, isRunFinishAction: true);
        Close();
    }
}
