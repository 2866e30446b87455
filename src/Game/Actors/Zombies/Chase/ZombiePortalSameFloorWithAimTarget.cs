namespace KeepTheLamp;

/// <summary>The zombie steps out of the lift on the floor of whom it is after.</summary>
public sealed class ZombiePortalSameFloorWithAimTarget : ActorTask<ZombieObjectHolder>
{
    protected override TreeStatus OnUpdate()
    {
        Transform.Position = Transform.Position with { Y = holder.CurrentCommand!.TargetPosV3.Y };
        return TreeStatus.Success;
    }
}
