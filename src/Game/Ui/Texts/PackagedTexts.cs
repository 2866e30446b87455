namespace KeepTheLamp;

/// <summary>The texts that came with the game. They are used until the server has delivered its own.</summary>
[NoScripts]
public static class PackagedTexts
{
    public static void Speak()
    {
        foreach (var language in (string[])[GlobalConfig.I18N_ZH, GlobalConfig.I18N_EN])
            QuillBoxFacade.I18N.SetTextDic(Read("I18N_" + language), language);
        QuillBoxFacade.I18N.SwitchToUsualLanguage();
    }

    private static Dictionary<string, string> Read(string document)
    {
        var file = Path.Combine(ContentFolder.Locate(), "Tables", document + ".json");
        return Json.Read<Dictionary<string, Dictionary<string, string>>>(document, File.ReadAllText(file))["I18N"];
    }
}
