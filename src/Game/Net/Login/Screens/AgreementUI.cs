namespace KeepTheLamp;

/// <summary>One long text to read: the agreement, or what happens to the player's data.</summary>
public class AgreementUI : BaseUI
{
    public ScrollView scroll;
    public Text textField;
    public Button closeBtn;

    /// <param name="key">Of the "Language" table.</param>
    public void SetLabel(string key)
    {
        textField.text = LanguageConfig.Instance.GetUIStr(key);
        Layouts.Arrange(SceneObject);
        scroll.ToStart();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        closeBtn.Clicked = Close;
    }
}
