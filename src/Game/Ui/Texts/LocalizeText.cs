namespace KeepTheLamp;

/// <summary>Puts the player's language into the label beside it.</summary>
public sealed class LocalizeText : Component
{
    /// <summary>From the table of the story mode; otherwise from the framework texts.</summary>
    public bool isUseNewModule = true;
    public string key = "";

    private Text? mTxt;
    private string mText = "";

    public string text
    {
        get => mText;
        set
        {
            if (mText == value) return;
            mText = value;
            Label.text = value;
        }
    }

    private Text Label => mTxt ??= GetComponent<Text>()!;

    public void Refresh()
    {
        if (key != "") Label.text = isUseNewModule ? LanguageConfig.Instance.GetUIStr(key) : QuillBoxFacade.I18N.GetText(key);
        mText = Label.text;
    }

    protected override void OnStart() => Refresh();
}
