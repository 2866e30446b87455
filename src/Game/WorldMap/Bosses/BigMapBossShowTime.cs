namespace KeepTheLamp;

/// <summary>Moves the camera to a new boss and back. Meanwhile the player can only watch.</summary>
public sealed class BigMapBossShowTime : Component
{
    private const float SecondsToBoss = 1, SecondsThere = 1, SecondsBack = 1;

    public void Play(string bossMetaID, BigMapLogicManger logicManger) => StartRoutine(Show(bossMetaID, logicManger));

    private IEnumerator<Wait> Show(string bossMetaID, BigMapLogicManger logicManger)
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_DISABLE_TOUCH);
        logicManger.view.IsLocked = true;
        logicManger.view.Follow(Transform, SecondsToBoss);
        yield return Wait.Seconds(SecondsToBoss + SecondsThere);

        BossBanner.Show(bossMetaID);
        yield return Wait.Seconds(BossBanner.SHOW_TIME_PLAY_TIME);

        logicManger.view.Follow(logicManger.player.Transform, SecondsBack);
        logicManger.view.IsLocked = false;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_ENABLE_TOUCH);
    }
}
