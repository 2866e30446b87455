namespace KeepTheLamp;

/// <summary>The text of the label beside it: one of the language tables, or what code sets.</summary>
public abstract class KeyedLabel : Component
{
    public string key = "";

    private Text? label;
    private string shown = "";

    public string text
    {
        get => shown;
        set
        {
            if (shown == value) return;
            shown = value;
            Label.text = value;
        }
    }

    private Text Label => label != null ? label : label = GetComponent<Text>()!;

    /// <summary>Without a key the text of the template stays.</summary>
    public void Refresh()
    {
        if (key != "") Label.text = Translate(key);
        shown = Label.text;
    }

    protected abstract string Translate(string textKey);

    protected override void OnStart() => Refresh();
}
