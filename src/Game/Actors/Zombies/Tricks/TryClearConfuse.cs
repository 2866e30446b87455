namespace KeepTheLamp;

/// <summary>Bosses and dogs aren't fooled by the hero's smell, and bring the dead in sight to their senses.</summary>
public sealed class TryClearConfuse : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        if (!GlobalConfig.IsSurvival || !(holder.isBoss || holder.isDog)) return TreeStatus.Failure;

        DelegateMgr.Instance.clearSmellyEffect.Send(Transform, holder.metaActorProperty.viewRange);
        return TreeStatus.Success;
    }
}
