namespace KeepTheLamp;

/// <summary>Warns a hero who is weaker than the place advises.</summary>
public sealed class PreWarTipsUI : BaseUI
{
    /// <summary>No more warnings until the game is started again.</summary>
    public Toggle toggle;

    public void OnClickGoBtn()
    {
        Close();
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
    }

    public void OnClickReady()
    {
        Close();
        UIMgr.Instance.Open<HeroInfoUI>().SetShowGoBtn(true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        toggle.Changed = isOn =>
        {
            ButtonEvents.Play(SoundManger.FX.GUI_Click);
            Preferences.Set(GlobalConfig.PreWarTipsKey, isOn ? 1 : 0);
            Preferences.Save();
        };
    }
}
