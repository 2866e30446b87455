namespace KeepTheLamp;

public sealed class LocalizeText : KeyedLabel
{
    /// <summary>Whether the text comes from the table of the story mode. Otherwise it comes from the texts of the screens.</summary>
    public bool isUseNewModule = true;

    protected override string Translate(string textKey) =>
        isUseNewModule ? LanguageConfig.Instance.GetUIStr(textKey) : QuillBoxFacade.I18N.GetText(textKey);
}
