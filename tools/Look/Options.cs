namespace KeepTheLamp.Look;

/// <summary>
/// The words behind a picture's name: what to draw, the file to write, then "size=1920x1080", "frames=60" or "language=en".
/// </summary>
internal sealed class Options
{
    private readonly Dictionary<string, string> settings;

    private Options(string[] words, Dictionary<string, string> settings)
    {
        this.settings = settings;
        Words = words;
        What = words[0];
        File = words.ElementAtOrDefault(1) ?? "look.png";
    }

    /// <summary>The words that are no settings.</summary>
    public string[] Words { get; }

    /// <summary>A path or name.</summary>
    public string What { get; }

    public string File { get; }

    /// <summary>How many sixtieths of a second go by before the picture is taken.</summary>
    public int Frames => int.Parse(settings.GetValueOrDefault("frames", "30"));

    public int Width => int.Parse(Size[0]);

    public int Height => int.Parse(Size[1]);

    public string Language => settings.GetValueOrDefault("language") == "en" ? GlobalConfig.I18N_EN : GlobalConfig.I18N_ZH;

    /// <summary>Both languages, unless one is named.</summary>
    public string[] Languages => settings.ContainsKey("language") ? [Language] : [GlobalConfig.I18N_EN, GlobalConfig.I18N_ZH];

    public bool IsInRun => settings.ContainsKey("day") || settings.ContainsKey("hour");

    public int Day => int.Parse(settings.GetValueOrDefault("day", "1"));

    public int Hour => int.Parse(settings.GetValueOrDefault("hour", "8"));

    private string[] Size => settings.GetValueOrDefault("size", "1280x720").Split('x');

    public IReadOnlyDictionary<string, string> Settings => settings;

    public static Options? Read(string[] words)
    {
        var plain = Array.FindAll(words, word => !word.Contains('='));
        if (plain.Length == 0) return null;

        var options =
            new Options(plain, words.Except(plain).Select(word => word.Split('=')).ToDictionary(word => word[0], word => word[1]));
        options.Apply();
        return options;
    }

    private void Apply()
    {
        App.ScreenSize = new Vector2(Width, Height);
        App.Language = Language == GlobalConfig.I18N_EN ? SystemLanguage.Other : SystemLanguage.ChineseSimplified;
        Speak(Language);
    }

    private static void Speak(string language)
    {
        ConfigTables.Load(ReadTable);
        var document = "I18N_" + language;
        QuillBoxFacade.I18N.SetTextDic(
            Json.Read<Dictionary<string, Dictionary<string, string>>>(document, ReadTable(document))["I18N"], language);
    }

    private static string ReadTable(string name) => Resources.ReadText("Tables/" + name, ".json")!;
}
