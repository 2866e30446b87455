namespace KeepTheLamp;

/// <summary>Starts an animation, in place of any that was still waiting for its turn.</summary>
public sealed class AnimationTrigger : AnimationTask
{
    public AnimationConfig.TRIGGER trigger;

    protected override void Tell(Animator animator)
    {
        if (holder != null && animator.SceneObject == SceneObject) holder.PrepareAnimation(trigger, animator);
        animator.SetOnlyTrigger(trigger);
    }
}
