namespace KeepTheLamp;

/// <summary>Tells the actor's animator something, and is done.</summary>
public abstract class AnimationTask : ActorTask<ActorBTObjectHolderBasic>
{
    private Animator? animator;

    protected abstract void Tell(Animator animator);

    protected override void OnAwake()
    {
        base.OnAwake();
        animator = GetComponent<Animator>();
    }

    protected sealed override TreeStatus OnUpdate()
    {
        if (animator == null) Log.Warning("Animator is null");
        else Tell(animator);
        return SuccessIf(animator != null);
    }
}
