namespace KeepTheLamp;

/// <summary>Warns the player if the hero has less power than the place advises, and leads to where he gets more.</summary>
public sealed class PreWarTipsUI : BaseUI
{
    /// <summary>The check box that turns the warning off until the next start of the game.</summary>
    public Toggle toggle;

    public void OnClickGoBtn()
    {
        Close();
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
    }

    public void OnClickReady()
    {
        Close();
        EquipControlUI.OpenOrTell();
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
