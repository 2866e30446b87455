namespace KeepTheLamp;

/// <summary>Another name, for diamonds.</summary>
public sealed class ChangeNameUI : BaseUI
{
    public InputField nameInput;
    public Text placeholder;
    public SceneObject costObj;
    public Text txtCost;
    public Button btnConfirm;
    public Button btnCancel;
    public Button btnClose;

    private static HeroData Hero => HeroMgr.Instance.HeroDataInfo;

    private static int Price => RandomNameConfig.Instance.GetChangeNameCost(Hero.changeNameTimes);

    public void OnClickConfirm()
    {
        if (!PlayerNames.Check(nameInput.text, Hero.playerName)) return;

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
        placeholder.text = Hero.playerName;
        costObj.SetActive(Price > 0);
        txtCost.text = $"{Price}";
        btnConfirm.interactable = VoManger.instance.appVo.diamond >= Price;
        txtCost.color = btnConfirm.interactable ? Palette.Text : Palette.Harm;
    }
}
