namespace KeepTheLamp;

/// <summary>Base of behaviour tree tasks that need the actor to which the tree belongs.</summary>
public abstract class ActorTask<THolder> : TreeTask where THolder : ActorBTObjectHolderBasic
{
    protected THolder holder { get; private set; }

    protected override void OnAwake() => holder = GetComponent<THolder>()!;
}
