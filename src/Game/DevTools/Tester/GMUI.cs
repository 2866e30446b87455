namespace KeepTheLamp;

/// <summary>The testers' panel: a button for each command, and a text field for its argument.</summary>
public sealed class GMUI : BaseUI
{
    public Button btnClose;
    public Button btnConfirm;
    public ObjectTemplate BtnTemplate;
    public SceneObject content;
    public Text TextTitle;
    public InputField inputField;

    private GMInfo? chosen;

    protected override void AddUIEvent()
    {
        AddBtnEvent(btnClose, Close);
        AddBtnEvent(btnConfirm, Confirm);
        inputField.Entered = btnConfirm.Click;
        foreach (var command in GMConfig.Instance.GM)
        {
            var button = BtnTemplate.Copy(content);
            button.Name = command.name;
            button.Find("Text")!.GetComponent<Text>()!.text = command.defaultDesc;
            AddBtnEvent(button, () => Choose(command));
        }
        Choose(null);
    }

    private void Choose(GMInfo? command)
    {
        chosen = command;
        TextTitle.text = command?.defaultDesc ?? QuillBoxFacade.I18N.GetText("GMUI_None");
        inputField.text = command?.param ?? "";
    }

    private void Confirm()
    {
        if (chosen is not { } command)
        {
            TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("GMUI_BadFormat"));
            return;
        }
        var param = inputField.text;
        Choose(null);
        GMMgr.Instance.ReceiveCommond(command.type, param);
    }
}
