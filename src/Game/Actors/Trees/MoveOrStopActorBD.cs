namespace KeepTheLamp;

/// <summary>Sets the actor walking the way he faces, or stops him.</summary>
public sealed class MoveOrStopActorBD : ActorTask<ActorBTObjectHolderBasic>
{
    public bool isMove;

    protected override TreeStatus OnUpdate()
    {
        holder.IsMoveActorBySpeed = isMove;
        return TreeStatus.Success;
    }
}
