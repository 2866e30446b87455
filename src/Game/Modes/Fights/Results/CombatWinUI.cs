namespace KeepTheLamp;

/// <summary>The rewards of a won fight, which appear one by one. A new level is shown after them.</summary>
public sealed class CombatWinUI : BaseUI
{
    public Text placeName;
    public Text level;
    public Text exp;
    public Text gold;
    public Image expBar;
    public RewardCells rewards;
    public Button button;

    private float rewardsShownAfter;

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.Bind(button, () => SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_WELCOME), SoundManger.FX.GUI_Click);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.combatEndNotify, UpdateLevel);
    }

    protected override void OnStart()
    {
        var (fight, hero) = (CombatMgr.Instance, Current.Hero);
        var place = fight.GetCurrentCheckPointInfo()!;
        (placeName.text, exp.text, gold.text) = (place.name, $"+{place.EXP}", $"+{place.gold}");
        level.text = HeroData.LevelText(hero.level);
        expBar.fillAmount = HeroData.ShareOfLevel(hero.level, hero.exp);
        rewards.AddPay(place, fight.IsFirstFight, withGold: false, ItemMgr.Instance.GetCombatItemList().Values);
        rewardsShownAfter = rewards.PopIn(delay: 0.35f);
        fight.EndDungeon();
    }

    private void UpdateLevel(int oldLv, int newLv)
    {
        var share = HeroData.ShareOfLevel(newLv, CombatMgr.Instance.CombatEndDataInfo.exp);
        expBar.TweenFill(newLv > oldLv ? 1 : share, rewardsShownAfter + 0.4f).Unscaled().Then(() =>
        {
            (level.text, expBar.fillAmount) = (HeroData.LevelText(newLv), share);
            Tools.Instance.ShowLevelUpUI(oldLv, newLv);
        });
    }
}
