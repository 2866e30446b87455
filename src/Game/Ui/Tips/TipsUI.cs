namespace KeepTheLamp;

/// <summary>A message with the buttons yes and no. Their actions run before it closes.</summary>
public sealed class TipsUI : BaseUI
{
    public Button closeBtn;
    public Button comfirmBtn;
    public Text content;

    private Action? comfirmAction;
    private Action? cancelAction;

    public void SetData(string str, Action? action, Action? cancelAct)
    {
        content.text = str;
        comfirmAction = action;
        cancelAction = cancelAct;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AddBtnEvent(closeBtn, () => Leave(cancelAction));
        AddBtnEvent(comfirmBtn, () => Leave(comfirmAction));
    }

    private void Leave(Action? action)
    {
        action?.Invoke();
        Close();
    }
}
