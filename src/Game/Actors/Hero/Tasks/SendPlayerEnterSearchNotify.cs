namespace KeepTheLamp;

/// <summary>Announces what the hero is about to use.</summary>
public sealed class SendPlayerEnterSearchNotify : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND, Command.searchItemGo);
        return TreeStatus.Success;
    }
}
