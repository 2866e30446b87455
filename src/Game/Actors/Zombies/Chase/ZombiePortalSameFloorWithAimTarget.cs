namespace KeepTheLamp;

/// <summary>Moves the zombie by lift to the floor of its target.</summary>
public sealed class ZombiePortalSameFloorWithAimTarget : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        Transform.Position = Transform.Position with { Y = holder.CurrentCommand!.TargetPosV3.Y };
        return TreeStatus.Success;
    }
}
