namespace KeepTheLamp;

/// <summary>Makes the actor walk to the side that it faces, or stops it.</summary>
public sealed class MoveOrStopActorBD : ActorTask<ActorBTObjectHolderBasic>
{
    public bool isMove;

    protected override TreeStatus OnUpdate()
    {
        holder.IsMoveActorBySpeed = isMove;
        return TreeStatus.Success;
    }
}
