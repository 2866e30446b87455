namespace KeepTheLamp;

/// <summary>Ends the run for good when a story has been told.</summary>
public sealed class StorySceneFacade : Component
{
    public void OnStoryPlayComplete()
    {
        Current.Run.rebornTime = GlobalConfig.GAME_MAX_REBORN_TIME;
        QBDialogManger.Instance.PopDialog(DialogConfig.GameLoseDialog);
    }
}
