namespace KeepTheLamp;

/// <summary>Ends the run for good at the end of a story scene.</summary>
public sealed class StorySceneFacade : Component
{
    public void OnStoryPlayComplete()
    {
        Current.Run.rebornTime = GlobalConfig.GAME_MAX_REBORN_TIME;
        QBDialogManger.Instance.PopDialog(DialogConfig.GameLoseDialog);
    }
}
