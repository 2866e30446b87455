namespace KeepTheLamp;

public sealed class QBTextField : KeyedLabel
{
    /// <summary>Whether the key's text is shown. If not, the key is only a note for people who edit the template.</summary>
    public bool isUseI18N;

    protected override string Translate(string textKey) => isUseI18N ? QuillBoxFacade.I18N.GetText(textKey) : GetComponent<Text>()!.text;
}
