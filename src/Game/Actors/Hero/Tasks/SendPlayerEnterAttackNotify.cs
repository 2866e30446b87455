namespace KeepTheLamp;

/// <summary>Sends a notification with the enemy that the hero is going to attack.</summary>
public sealed class SendPlayerEnterAttackNotify : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_ENTER_ATTACK_COMMAND, Command.currentAttackTarget);
        return TreeStatus.Success;
    }
}
