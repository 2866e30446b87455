namespace KeepTheLamp;

/// <summary>A label with a text from the language tables, or one that code sets.</summary>
public sealed class QBTextField : Component
{
    public bool isUseI18N;
    public string key = "";

    private Text? mTF;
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

    private Text Label => mTF ??= GetComponent<Text>()!;

    public void Refresh()
    {
        if (isUseI18N && key != "") Label.text = QuillBoxFacade.I18N.GetText(key);
        mText = Label.text;
    }

    protected override void OnStart() => Refresh();
}
