namespace KeepTheLamp;

/// <summary>Announces whom the hero goes for.</summary>
public sealed class SendPlayerEnterAttackNotify : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_ENTER_ATTACK_COMMAND, Command.currentAttackTarget);
        return TreeStatus.Success;
    }
}
