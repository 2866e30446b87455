namespace KeepTheLamp;

/// <summary>The living are wounded like the dead, but their death is news.</summary>
public sealed class NPCBeatenProxy : ZombieBeatenProxy
{
    protected override void OnActorDead()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.ON_NPC_DEAD);
        base.OnActorDead();
    }
}
