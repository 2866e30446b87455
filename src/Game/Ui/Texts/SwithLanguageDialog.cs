namespace KeepTheLamp;

/// <summary>The choice of the language. Afterwards the title starts again with the new texts.</summary>
public sealed class SwithLanguageDialog : QBDialogBasic
{
    public LanguageBtn chinese;
    public LanguageBtn english;

    public override void OnShow()
    {
        chinese.Refresh();
        english.Refresh();
    }

    public void OnClickChineseBtn() => Switch(chinese.language);

    public void OnClickEnglishBtn() => Switch(english.language);

    private static void Switch(string language)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (Current.Account.language == language) return;

        Current.Account.language = language;
        QuillBoxFacade.I18N.Follow(language);
        VoManger.instance.Save();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }
}
