namespace KeepTheLamp;

/// <summary>The speech bubble in the bag dialog, in which the hero says how he feels. It appears after each change.</summary>
public sealed class PlayerHealthTipsCp(Text playerStatusTipsTF, SceneObject bubble) : QBDialogComponent
{
    private const float Seconds = 2;

    public override void OnShow()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE), RefreshPlayerStatusTips);
        RefreshPlayerStatusTips();
    }

    private void RefreshPlayerStatusTips()
    {
        playerStatusTipsTF.text = GameLogicUtils.GetTipsTextByPlayerStatus();
        bubble.SetActive(true);
        bubble.KillTweens();
        bubble.TweenNothing(Seconds).Unscaled().Then(() => bubble.SetActive(false));
    }
}
