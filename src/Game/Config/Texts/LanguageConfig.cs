namespace KeepTheLamp;

/// <summary>The texts of the screens by key, and short tips by number.</summary>
public sealed class LanguageConfig : TableReader<LanguageConfig>
{
    public TipsTextInfo[] tips = [];
    public UITextInfo[] ui = [];

    private Dictionary<string, UITextInfo> uiTexts = [];

    public void Initialize(string json)
    {
        Read("Language", json);
        uiTexts = ui.ToDictionary(row => row.ID);
    }

    public string GetUIStr(string id)
    {
        if (uiTexts.TryGetValue(id, out var row)) return row.des;

        Log.Info($"=====GetUIStr=====no such key {id}");
        return "";
    }

    public string GetTipsStr(int id) => tips.At(id - 1, "=====GetTipsStr=====")?.des ?? "";
}

public sealed class TipsTextInfo
{
    public int ID;
    public string des { get => Phrases.Say(field); set; } = "";
}

public sealed class UITextInfo
{
    public string ID = "";
    public string des { get => Phrases.Say(field); set; } = "";
}
