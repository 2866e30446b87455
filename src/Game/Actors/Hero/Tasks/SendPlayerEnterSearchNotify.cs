namespace KeepTheLamp;

/// <summary>Sends a notification with the thing that the hero is going to use.</summary>
public sealed class SendPlayerEnterSearchNotify : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND, Command.searchItemGo);
        return TreeStatus.Success;
    }
}
