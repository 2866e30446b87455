namespace KeepTheLamp;

/// <summary>The bar with the buttons that are seldom needed. It folds away.</summary>
public sealed class InGameBottomBtnGroup : Component
{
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
        isOpen = !isOpen;
        Slide(btnContent);
        if (alsoFolds != null) Slide(alsoFolds);
        hideArrow.KillTweens();
        hideArrow.TweenAngle(isOpen ? 0 : 180, 0.1f).Unscaled();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    protected override void OnCreate() => leaderBoardBtn.SetActive(GlobalConfig.IsSurvival);

    private void Slide(RectTransform row)
    {
        row.KillTweens();
        row.TweenAnchored(new Vector2(0, isOpen ? 0 : row.Size.Y), 0.2f).Unscaled();
    }
}
