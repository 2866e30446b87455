using Pb;

namespace KeepTheLamp;

/// <summary>
/// The screen before a fight of the story mode, with the goal, the price and the rewards. A place that is won already can be swept instead.
/// </summary>
public sealed class ReadyFightUI : BaseUI
{
    /// <summary>The broom is shown from so many won places on.</summary>
    private const int SweepsFrom = 7;

    /// <summary>The item whose picture stands for the random contents of the boxes.</summary>
    private const int SomeFinds = 109;

    public Text title;
    public Text energe;
    public Text sPower;
    public Text ownPower;
    public Image powerBar;
    public Text conditon;
    public Color tooWeakColor;
    public Color strongColor;
    public RewardCells rewards;
    public Button fight;
    public Button sweep;

    private static CheckPointInfo Place => CombatMgr.Instance.GetCurrentCheckPointInfo()!;

    private static bool IsStrongEnough => Current.Hero.fightPower >= Place.fight;

    public static void Open(int checkPoint)
    {
        CombatMgr.Instance.SelectMapIndex = checkPoint;
        UIMgr.Instance.Open<ReadyFightUI>();
    }

    public void OnClickReady() => UIMgr.Instance.Open<HeroInfoUI>().SetShowGoBtn(fight.interactable);

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.Bind(fight, OnClickFight, SoundManger.FX.GUI_Click);
        ButtonEvents.Bind(sweep, ServerDataMgr.Instance.MoppingUpDungeonReq, SoundManger.FX.GUI_Click);
    }

    protected override void OnActive()
    {
        base.OnActive();
        UpdateView();
        Listen(DelegateMgr.Instance.sweepSuccess, OnSwept);
        Listen(DelegateMgr.Instance.LoginFinishListener, UpdateView);
        Listen(DelegateMgr.Instance.heroAttributesChange, UpdateView);
    }

    private static void OnClickFight()
    {
        if (IsStrongEnough || Preferences.GetInt(GlobalConfig.PreWarTipsKey) == 1) SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
        else UIMgr.Instance.Open<PreWarTipsUI>();
    }

    private void OnSwept(MoppingUpDungeonResponse _) => Close();

    private void UpdateView()
    {
        var (place, index, won) = (Place, CombatMgr.Instance.SelectMapIndex, CombatMgr.Instance.HightMapIndex);
        title.text = place.Title;
        energe.text = string.Format(QuillBoxFacade.I18N.GetText("ReadyFightUI_Energy"), place.expend);
        sPower.text = string.Format(QuillBoxFacade.I18N.GetText("ReadyFightUI_Strength"), place.fight);
        conditon.text = string.Format(QuillBoxFacade.I18N.GetText("ReadyFightUI_Goal"), place.pass_note);
        ownPower.text = string.Format(QuillBoxFacade.I18N.GetText("ReadyFightUI_Yours"), Current.Hero.fightPower);
        ownPower.color = IsStrongEnough ? strongColor : tooWeakColor;
        powerBar.fillAmount = IsStrongEnough ? 1 : (float)Current.Hero.fightPower / place.fight;

        rewards.Clear();
        rewards.AddPay(place, isFirstTime: index >= won, withGold: true, finds: []);
        var hasBoxes = place.room_set.Any(id => DungeonConfig.Instance.GetRoomInfoById(id)!.itemCount.Any(count => count > 0));
        if (index < won && hasBoxes) rewards.AddItem(SomeFinds);

        fight.interactable = index <= won;
        QBGUIHelper.SetText(
            fight.SceneObject.Find("Text")!, QuillBoxFacade.I18N.GetText(index <= won ? "ReadyFightUI_Go" : "ReadyFightUI_Locked"));
        sweep.SceneObject.SetActive(won >= SweepsFrom);
        sweep.interactable = index < won;
        GuideMgr.Instance.RegisteOnly(GuideStep.OfFightBtn(place.ID), fight.SceneObject);
        GuideMgr.Instance.RegisteOnly(GuideStep.OfSweepBtn(place.ID), sweep.SceneObject);
    }
}
