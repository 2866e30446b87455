namespace KeepTheLamp;

/// <summary>One long text to read: the agreement, or what happens to the player's data. The window is as tall as the text.</summary>
public class AgreementUI : BaseUI
{
    private const float TallestPanel = 680;

    public RectTransform panel;
    public ScrollView scroll;
    public Text title;
    public Text textField;
    public Button closeBtn;

    public static void OpenAgreement() => UIMgr.Instance.Open<AgreementUI>().SetLabel("UserAggreement");

    public static void OpenPrivacy() => UIMgr.Instance.Open<AgreementUI>().SetLabel("PrivacyClause");

    /// <param name="key">Of the "Language" table. The first line of the text is its title.</param>
    public void SetLabel(string key)
    {
        var text = LanguageConfig.Instance.GetUIStr(key).Split('\n', 2);
        title.text = text[0];
        textField.text = text[^1].TrimStart();
        Layouts.Arrange(SceneObject);
        var spare = scroll.SceneObject.Rect.Size.Y - textField.SceneObject.Rect.Size.Y;
        panel.Size = panel.Size with { Y = MathF.Min(TallestPanel, MathF.Ceiling(panel.Size.Y - spare)) };
        scroll.ToStart();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        closeBtn.Clicked = Close;
    }
}
