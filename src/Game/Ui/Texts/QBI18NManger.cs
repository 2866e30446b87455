namespace KeepTheLamp;

/// <summary>The texts of dialogs and widgets by key, in the present language.</summary>
public class QBI18NManger
{
    private readonly Dictionary<string, Dictionary<string, string>> languages = [];
    private Dictionary<string, string>? texts;

    /// <summary>Sets the texts and their language.</summary>
    public virtual void SetTextDic(Dictionary<string, string> newTexts, string language)
    {
        languages[language] = newTexts;
        SwitchLanguage(language);
    }

    /// <param name="language"><see cref="GlobalConfig.I18N_ZH"/> or <see cref="GlobalConfig.I18N_EN"/>.</param>
    public virtual void SwitchLanguage(string language)
    {
        if (!languages.TryGetValue(language, out var newTexts))
        {
            Log.Error("Unknow language key : " + language);
            return;
        }
        texts = newTexts;
        Phrases.Language = language;
        if (Resources.Load<Font>("Font/" + language) is { } font) Font.Standard = font;
    }

    /// <summary>
    /// Switches to the language of the last start, or at the first start to that of the system. After the login, the player's choice
    /// counts.
    /// </summary>
    public void SwitchToUsualLanguage()
    {
        var last = Preferences.GetString(GlobalConfig.LastLanguage);
        if (languages.ContainsKey(last)) SwitchLanguage(last);
        else SwitchLanguage(App.Language == SystemLanguage.Other ? GlobalConfig.I18N_EN : GlobalConfig.I18N_ZH);
    }

    /// <summary>Switches to the language that the player has chosen, and remembers it for the next start.</summary>
    public void Follow(string language)
    {
        SwitchLanguage(language);
        if (Preferences.GetString(GlobalConfig.LastLanguage) == language) return;

        Preferences.Set(GlobalConfig.LastLanguage, language);
        Preferences.Save();
    }

    public virtual string GetText(string key)
    {
        if (texts != null && texts.TryGetValue(key, out var text)) return text;

        Log.Error("I18N can't get text with key: " + key);
        return "";
    }

    /// <param name="id">The id of an item, a person, a building or a buff of the survival game.</param>
    public string NameOf(string id) => GetText(id + "_Name");

    public string DescriptionOf(string id) => GetText(id + "_Desc");

    /// <summary>The text for the key of a label, from whichever table has it.</summary>
    public string SayOnLabel(string key) =>
        texts != null && texts.TryGetValue(key, out var text) ? text : LanguageConfig.Instance.GetUIStr(key);
}
