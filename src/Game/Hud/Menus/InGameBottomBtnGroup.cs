namespace KeepTheLamp;

/// <summary>The bar with the buttons that are seldom needed. It can be folded away.</summary>
public sealed class InGameBottomBtnGroup : Component
{
    public RectTransform btnContent;
    public Transform hideArrow;
    public SceneObject leaderBoardBtn;

    /// <summary>The name of the button under the mouse. It is shown below the bar, since the buttons have only pictures.</summary>
    public SceneObject nameCard;

    public Text nameTF;

    private bool isOpen = true;
    private BarBtn? pointed;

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

    /// <summary>Names the button under the mouse.</summary>
    public void Point(BarBtn btn, bool isOver)
    {
        if (!isOver && pointed != btn) return;
        pointed = isOver ? btn : null;
        nameCard.SetActive(isOver && btn.nameKey != "");
        if (!nameCard.IsActive) return;

        nameTF.text = QuillBoxFacade.I18N.GetText(btn.nameKey);
        nameCard.Transform.Position = nameCard.Transform.Position with { X = btn.Transform.Position.X };
    }

    protected override void OnCreate() => leaderBoardBtn.SetActive(GlobalConfig.IsSurvival);
}
