namespace KeepTheLamp;

/// <summary>Stops the actor when its branch ends, in whichever way.</summary>
public sealed class StopActorMoveWhenReturn : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status)
    {
        GetComponent<ActorBTObjectHolderBasic>()!.IsMoveActorBySpeed = false;
        return status;
    }
}
