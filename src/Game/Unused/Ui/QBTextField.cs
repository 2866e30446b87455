namespace KeepTheLamp;

public sealed class QBTextField : KeyedLabel
{
    /// <summary>Off: the key is only a note for whoever edits the template.</summary>
    public bool isUseI18N;

    protected override string Translate(string textKey) => isUseI18N ? QuillBoxFacade.I18N.GetText(textKey) : GetComponent<Text>()!.text;
}
