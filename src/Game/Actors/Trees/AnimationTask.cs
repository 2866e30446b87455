namespace KeepTheLamp;

/// <summary>Base of the tasks that set something of the actor's animator.</summary>
public abstract class AnimationTask : ActorTask<ActorBTObjectHolderBasic>
{
    /// <summary>The object with the animator; none for that of the actor.</summary>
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
