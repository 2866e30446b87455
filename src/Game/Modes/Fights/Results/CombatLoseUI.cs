namespace KeepTheLamp;

/// <summary>The screen after a lost fight, which leads home or to the same place again.</summary>
public sealed class CombatLoseUI : BaseUI
{
    public Button comfirmBtn;
    public Button againBtn;
    public Text energy;
    public Text gold;

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.Bind(comfirmBtn, () => SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_WELCOME), SoundManger.FX.GUI_Click);
        ButtonEvents.Bind(againBtn, () => SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME), SoundManger.FX.GUI_Click);
        var place = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        (energy.text, gold.text) = ($"{place.expend}", $"+{place.DefeatGold}");
        CombatMgr.Instance.BreakOff();
    }
}
