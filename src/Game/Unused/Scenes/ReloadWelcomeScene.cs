namespace KeepTheLamp;

/// <summary>Leads back to the title, in English.</summary>
public sealed class ReloadWelcomeScene : Component
{
    public void OnClickReloadWelcome()
    {
        Current.Account.language = GlobalConfig.I18N_EN;
        VoManger.instance.Save();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }
}
