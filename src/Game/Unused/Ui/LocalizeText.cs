namespace KeepTheLamp;

public sealed class LocalizeText : KeyedLabel
{
    /// <summary>From the table of the story mode; otherwise from the framework texts.</summary>
    public bool isUseNewModule = true;

    protected override string Translate(string textKey) =>
        isUseNewModule ? LanguageConfig.Instance.GetUIStr(textKey) : QuillBoxFacade.I18N.GetText(textKey);
}
