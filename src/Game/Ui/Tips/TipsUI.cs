namespace KeepTheLamp;

/// <summary>A message with the buttons yes and no. Their actions run before it closes.</summary>
public sealed class TipsUI : BaseUI
{
    public Button closeBtn;
    public Button comfirmBtn;
    public Text content;

    private Action? confirmed;
    private Action? cancelled;

    public void SetData(string text, Action? action, Action? cancelAct)
    {
        content.text = text;
        confirmed = action;
        cancelled = cancelAct;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AddBtnEvent(closeBtn, () => Leave(cancelled));
        AddBtnEvent(comfirmBtn, () => Leave(confirmed));
    }

    private void Leave(Action? action)
    {
        action?.Invoke();
        Close();
    }
}
