namespace KeepTheLamp;

/// <summary>Takes the place of the texts while the program ends.</summary>
public sealed class QuillBoxI18NDummyWrap : QBI18NManger
{
    public override void SetTextDic(Dictionary<string, string> textDic, string language) { }
    public override void SwitchLanguage(string language) { }
    public override string GetText(string key) => "";
}
