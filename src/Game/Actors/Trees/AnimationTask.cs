namespace KeepTheLamp;

/// <summary>Tells the actor's animator something, and is done.</summary>
public abstract class AnimationTask : ActorTask<ActorBTObjectHolderBasic>
{
    /// <summary>Whose animator, where that is not the actor's own.</summary>
    public Shared<SceneObject> targetGameObject;

    private Animator? own;

    protected abstract void Tell(Animator animator);

    protected override void OnAwake()
    {
        base.OnAwake();
        own = GetComponent<Animator>();
    }

    protected sealed override TreeStatus OnUpdate()
    {
        var animator = targetGameObject.Value != null ? targetGameObject.Value.GetComponent<Animator>() : own;
        if (animator == null) Log.Warning("Animator is null");
        else Tell(animator);
        return SuccessIf(animator != null);
    }
}
