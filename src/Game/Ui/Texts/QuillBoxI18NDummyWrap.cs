namespace KeepTheLamp;

/// <summary>Replaces the texts while the program ends, so that callers needn't check whether they are still there.</summary>
public sealed class QuillBoxI18NDummyWrap : QBI18NManger
{
    public override void SetTextDic(Dictionary<string, string> newTexts, string language) { }
    public override void SwitchLanguage(string language) { }
    public override string GetText(string key) => "";
}
