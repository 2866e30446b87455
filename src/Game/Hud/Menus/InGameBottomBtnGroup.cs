namespace KeepTheLamp;

/// <summary>The bar with the buttons that are seldom needed. It folds away.</summary>
public sealed class InGameBottomBtnGroup : Component
{
    private const float SlideSeconds = 0.2f;

    public RectTransform btnContent;
    public Transform hideArrow;
    public SceneObject leaderBoardBtn;

    /// <summary>Buttons outside the bar that go and come with it.</summary>
    public RectTransform? alsoFolds;

    private bool isOpen = true;

    public void OnClickOpenSettingDialog() => QBDialogManger.Instance.Open<SettingDialog>();

    public void OnClickPopDialoyRewardDialog() => QBDialogManger.Instance.Open<DailyRewardDialog>();

    public void OnClickLeaderboardBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_open);
        UIMgr.Instance.Open<RankListUI>();
    }

    public void OnClickHide()
    {
        SetOpen(!isOpen, SlideSeconds);
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    /// <summary>Away from home it would hide a room of the floor above.</summary>
    public void FoldAtOnce() => SetOpen(false, seconds: 0);

    protected override void OnCreate()
    {
        leaderBoardBtn.SetActive(GlobalConfig.IsSurvival);
        DelegateMgr.Instance.onDefendGuideBrocast += OnDefendGuide;
    }

    protected override void OnDestroy() => DelegateMgr.Instance.onDefendGuideBrocast -= OnDefendGuide;

    private void OnDefendGuide(DefendGuideBrocastType type, bool isActive, int param)
    {
        if (type == DefendGuideBrocastType.SkillBtn) SetOpen(true, SlideSeconds);
    }

    private void SetOpen(bool opens, float seconds)
    {
        isOpen = opens;
        Slide(btnContent, seconds);
        if (alsoFolds != null) Slide(alsoFolds, seconds);
        hideArrow.KillTweens();
        hideArrow.TweenAngle(opens ? 0 : 180, seconds / 2).Unscaled();
    }

    private void Slide(RectTransform row, float seconds)
    {
        var group = row.SceneObject.GetComponent<CanvasGroup>()!;
        group.alpha = seconds > 0 ? 1 : 0;
        row.KillTweens();
        row.TweenAnchored(new Vector2(0, isOpen ? 0 : row.Size.Y), seconds).Unscaled().Then(() => group.alpha = isOpen ? 1 : 0);
    }
}
