namespace KeepTheLamp;

/// <summary>
/// English for the texts that tables hold in Chinese only. The Chinese is the key, placeholders included, so a text passes
/// through here before they are filled. The code names its texts by key: <see cref="QBI18NManger.GetText"/>.
/// <para>
/// A text column of a table does it by itself:
/// <c>public string name { get => Phrases.Say(field); set; } = "";</c>
/// </para>
/// </summary>
public static class Phrases
{
    private static readonly Lazy<Dictionary<string, string>> english = new(ReadEnglish);
    private static readonly HashSet<string> missed = [];

    static Phrases() => StartValues.Keep(typeof(Phrases));

    /// <summary>"ZH_CN" or "EN_US". It changes together with the language of <see cref="QBI18NManger"/>.</summary>
    public static string Language { get; set; } = "EN_US";

    public static string Say(string chinese)
    {
        if (Language == "ZH_CN" || chinese.Length == 0) return chinese;
        if (english.Value.TryGetValue(chinese, out var phrase)) return phrase;

        if (missed.Add(chinese)) Log.Warning("No English for: " + chinese);
        return chinese;
    }

    // Read from the folder and not from the server's tables, since some are needed before those are there.
    private static Dictionary<string, string> ReadEnglish()
    {
        var file = Path.Combine(ContentFolder.Locate(), "Tables", "Phrases_EN_US.json");
        return Json.Read<Dictionary<string, string>>("Phrases_EN_US", File.ReadAllText(file));
    }
}
