namespace KeepTheLamp;

/// <summary>For bosses and dogs, which the hero's smell doesn't confuse: they also end the confusion of all zombies in sight.</summary>
public sealed class TryClearConfuse : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        if (!GlobalConfig.IsSurvival || !(holder.isBoss || holder.isDog)) return TreeStatus.Failure;

        DelegateMgr.Instance.clearSmellyEffect.Send(Transform, holder.metaActorProperty.viewRange);
        return TreeStatus.Success;
    }
}
