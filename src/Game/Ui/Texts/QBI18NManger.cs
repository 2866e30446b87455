namespace KeepTheLamp;

/// <summary>The texts of dialogs and widgets by key, in the language that is spoken now.</summary>
public class QBI18NManger
{
    private readonly Dictionary<string, Dictionary<string, string>> mAllLanguageDic = [];
    private Dictionary<string, string>? mTextDic;

    /// <summary>Speaks this language from now on.</summary>
    public virtual void SetTextDic(Dictionary<string, string> textDic, string language)
    {
        mAllLanguageDic[language] = textDic;
        SwitchLanguage(language);
    }

    /// <param name="language"><see cref="GlobalConfig.I18N_ZH"/> or <see cref="GlobalConfig.I18N_EN"/>.</param>
    public virtual void SwitchLanguage(string language)
    {
        if (!mAllLanguageDic.TryGetValue(language, out var textDic))
        {
            Log.Error("Unknow language key : " + language);
            return;
        }
        mTextDic = textDic;
        Phrases.Language = language;
        if (Resources.Load<Font>("Font/" + language) is { } font) Font.Standard = font;
    }

    /// <summary>Until the login tells what the player has chosen: the one of the last start, at the first the system's.</summary>
    public void SwitchToUsualLanguage()
    {
        var last = Preferences.GetString(GlobalConfig.LastLanguage);
        if (mAllLanguageDic.ContainsKey(last)) SwitchLanguage(last);
        else SwitchLanguage(App.Language == SystemLanguage.Other ? GlobalConfig.I18N_EN : GlobalConfig.I18N_ZH);
    }

    /// <summary>The player has chosen it.</summary>
    public void Follow(string language)
    {
        SwitchLanguage(language);
        if (Preferences.GetString(GlobalConfig.LastLanguage) == language) return;

        Preferences.Set(GlobalConfig.LastLanguage, language);
        Preferences.Save();
    }

    public virtual string GetText(string key)
    {
        if (mTextDic != null && mTextDic.TryGetValue(key, out var text)) return text;

        Log.Error("I18N can't get text with key: " + key);
        return "";
    }

    /// <param name="id">Of an item, a person, a building, a buff: whatever the survival game has a row for.</param>
    public string NameOf(string id) => GetText(id + "_Name");

    public string DescriptionOf(string id) => GetText(id + "_Desc");

    /// <summary>Labels of both kinds of screens name their texts in the same way, whichever table holds them.</summary>
    public string SayOnLabel(string key) =>
        mTextDic != null && mTextDic.TryGetValue(key, out var text) ? text : LanguageConfig.Instance.GetUIStr(key);
}
