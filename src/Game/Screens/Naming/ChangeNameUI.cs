namespace KeepTheLamp;

/// <summary>The screen in which the player can change the name, for diamonds.</summary>
public sealed class ChangeNameUI : BaseUI
{
    public InputField nameInput;
    public Text placeholder;
    public SceneObject costObj;
    public Text txtCost;
    public Button btnConfirm;
    public Button btnCancel;
    public Button btnClose;

    private static int Price => RandomNameConfig.Instance.GetChangeNameCost(Current.Hero.changeNameTimes);

    public void OnClickConfirm()
    {
        if (!PlayerNames.Check(nameInput.text, Current.Hero.playerName)) return;

        ServerDataMgr.Instance.OnPlayerNamingRequest(nameInput.text, ServerDataMgr.AnotherName, Price);
        Close();
    }

    protected override void AddUIEvent()
    {
        AddBtnEvent(btnConfirm, OnClickConfirm);
        AddBtnEvent(btnCancel, Close);
        AddBtnEvent(btnClose, Close);
        nameInput.Entered = btnConfirm.Click;
    }

    protected override void OnActive()
    {
        base.OnActive();
        RefreshUI();
    }

    private void RefreshUI()
    {
        nameInput.text = "";
        placeholder.text = Current.Hero.playerName;
        costObj.SetActive(Price > 0);
        txtCost.text = $"{Price}";
        btnConfirm.interactable = Current.Account.diamond >= Price;
        txtCost.color = btnConfirm.interactable ? Palette.Text : Palette.Harm;
    }
}
