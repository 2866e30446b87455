namespace KeepTheLamp;

/// <summary>
/// The display over a defence night: the health of the house, the waves, the remaining zombies. Afterwards, the button that leads back.
/// </summary>
public sealed class DefendSceneUI : Component
{
    private const int LootLeftTip = 8, StayTip = 9, LeaveTip = 10;

    public SceneObject timeGO;
    public Text TimeText;
    public Text hpText;
    public Text waveText;
    public Text zombieNumText;
    public Image hpBar;
    public SceneObject exitBtn;

    /// <summary>The effect at the edges of the screen when the next wave comes.</summary>
    public ObjectTemplate alarm;

    private Routine? countDown;

    private static DFGameMgr Night => DFGameMgr.Instance;

    public void OnClickExit()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (!Night.CheckHaveChest())
        {
            Night.ExitDFGame();
            return;
        }
        var (texts, question) = (LanguageConfig.Instance, new NewTipData());
        question.SetContent(texts.GetTipsStr(LootLeftTip));
        question.SetLeftBtn(texts.GetTipsStr(StayTip), null);
        question.SetRightBtn(texts.GetTipsStr(LeaveTip), Night.ExitDFGame);
        UIMgr.Instance.Open<NewTipUI>().GenerateTip(question);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.onDefendInfoUpdate, RefreshByType);
        Listen(DelegateMgr.Instance.onDefendTimeUpdate, UpdateTime);
        Listen(DelegateMgr.Instance.onDefendGameEnd, OnDefendGameEnd);
    }

    protected override void OnStart() => RefreshByType(DefendUIUpdateType.All);

    private static void Show(Text label, string text)
    {
        if (label.text != text) HudMotion.Pop(label.Transform);
        label.text = text;
    }

    private void RefreshByType(DefendUIUpdateType type)
    {
        if (type is DefendUIUpdateType.All or DefendUIUpdateType.HouseHpUpdata) UpdateHp();
        if (type is DefendUIUpdateType.All or DefendUIUpdateType.WaveUpdate)
            Show(waveText, $"{Night.CurWave}/{Night.GetCurCheckPointInfo()!.wave}");
        if (type is DefendUIUpdateType.All or DefendUIUpdateType.ZombieNumUpdate)
            Show(zombieNumText, string.Format(QuillBoxFacade.I18N.GetText("DefendSceneUI_Left"), Night.ZombieLeft));
    }

    private void UpdateHp()
    {
        Night.GetSafeHouseHp(out var current, out var total);
        hpBar.fillAmount = (float)current / total;
        hpText.text = $"{current}/{total}";
    }

    private void UpdateTime()
    {
        countDown?.Stop();
        timeGO.SetActive(Night.WaveCountDown > 0);
        if (Night.WaveCountDown > 0) countDown = StartRoutine(StartCountDown());
        else if (!Night.IsFinish) SoundAlarm();
    }

    private IEnumerator<Wait> StartCountDown()
    {
        for (var secondsLeft = Night.WaveCountDown; secondsLeft >= 0; secondsLeft--)
        {
            Show(TimeText, $"{secondsLeft}");
            yield return Wait.Seconds(1);
        }
        timeGO.SetActive(false);
    }

    private void SoundAlarm()
    {
        alarm.Copy(SceneObject.GetComponentAbove<Canvas>()!.SceneObject);
        SoundManger.instance.PlayFX(SoundManger.FX.ZombieComing);
    }

    private void OnDefendGameEnd() => exitBtn.SetActive(true);
}
