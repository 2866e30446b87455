namespace KeepTheLamp;

/// <summary>The bar with the buttons that are seldom needed. It folds away.</summary>
public sealed class InGameBottomBtnGroup : Component
{
    public RectTransform btnContent;
    public Transform hideArrow;
    public SceneObject leaderBoardBtn;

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
        btnContent.KillTweens();
        btnContent.TweenAnchored(new Vector2(0, isOpen ? 0 : btnContent.SceneObject.Parent!.Rect.Size.Y), 0.2f).Unscaled();
        hideArrow.KillTweens();
        hideArrow.TweenAngle(isOpen ? 0 : 180, 0.1f).Unscaled();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    protected override void OnCreate() => leaderBoardBtn.SetActive(GlobalConfig.IsSurvival);
}
