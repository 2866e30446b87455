namespace KeepTheLamp;

/// <summary>However its branch ends, the actor walks no further.</summary>
public sealed class StopActorMoveWhenReturn : Decorator
{
    protected override TreeStatus Decorate(TreeStatus status)
    {
        GetComponent<ActorBTObjectHolderBasic>()!.IsMoveActorBySpeed = false;
        return status;
    }
}
