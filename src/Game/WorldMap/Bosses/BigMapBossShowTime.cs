namespace KeepTheLamp;

/// <summary>Moves the camera to a new boss and back. Meanwhile the player can only watch.</summary>
public sealed class BigMapBossShowTime : Component
{
    private const float FORCE_TO_BOSS_TIME = 1, WAIT_FOR_SHOW_TIME_TIME = 1, FORCE_TO_PLAYER_TIME = 1;

    public void Play(string bossMetaID, BigMapLogicManger logicManger) => StartRoutine(Show(bossMetaID, logicManger));

    private IEnumerator<Wait> Show(string bossMetaID, BigMapLogicManger logicManger)
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_DISABLE_TOUCH);
        logicManger.view.IsLocked = true;
        logicManger.view.Follow(Transform, FORCE_TO_BOSS_TIME);
        yield return Wait.Seconds(FORCE_TO_BOSS_TIME + WAIT_FOR_SHOW_TIME_TIME);

        BossBanner.Show(bossMetaID);
        yield return Wait.Seconds(BossBanner.SHOW_TIME_PLAY_TIME);

        logicManger.view.Follow(logicManger.player.Transform, FORCE_TO_PLAYER_TIME);
        logicManger.view.IsLocked = false;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_ENABLE_TOUCH);
    }
}
