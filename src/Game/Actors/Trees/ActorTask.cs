namespace KeepTheLamp;

/// <summary>A task that works on the actor whose tree it is in.</summary>
public abstract class ActorTask<THolder> : TreeTask where THolder : ActorBTObjectHolderBasic
{
    protected THolder holder { get; private set; }

    protected override void OnAwake() => holder = GetComponent<THolder>()!;
}
