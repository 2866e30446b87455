namespace KeepTheLamp.Tests.Content;

/// <summary>The real tables and texts, read once for all tests.</summary>
public static class TestTables
{
    public static readonly ContentFolder Folder = new(ContentFolder.Locate());
    private static readonly Lazy<bool> loaded = new(() =>
    {
        ConfigTables.Load(Json);
        return true;
    });
    private static readonly Lazy<Dictionary<string, string>> english = new(() => ReadTexts("I18N_EN_US"));
    private static readonly Lazy<Dictionary<string, string>> chinese = new(() => ReadTexts("I18N_ZH_CN"));

    /// <summary>The English texts of the screens by their keys.</summary>
    public static IReadOnlyDictionary<string, string> English => english.Value;

    public static IReadOnlyDictionary<string, string> Chinese => chinese.Value;

    /// <summary>Loads the game's own tables and texts. Does nothing when they are already loaded.</summary>
    public static void Load() => _ = loaded.Value;

    /// <summary>Lets the game show its English texts.</summary>
    public static void SpeakEnglish()
    {
        Load();
        QuillBoxFacade.I18N.SetTextDic(english.Value, GlobalConfig.I18N_EN);
    }

    public static string Json(string document) =>
        File.ReadAllText(Folder.Find("Tables/" + document, ".json") ?? throw new FileNotFoundException($"Tables/{document}.json"));

    private static Dictionary<string, string> ReadTexts(string document) =>
        KeepTheLamp.Json.Read<Dictionary<string, Dictionary<string, string>>>(document, Json(document))["I18N"];
}
