namespace KeepTheLamp;

/// <summary>Gives its object's label a text: one from the language tables, or one that code sets.</summary>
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

    /// <summary>Writes the text into the label. Without a key the template's text stays.</summary>
    public void Refresh()
    {
        if (key != "") Label.text = Translate(key);
        shown = Label.text;
    }

    protected abstract string Translate(string textKey);

    protected override void OnStart() => Refresh();
}
