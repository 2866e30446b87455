namespace KeepTheLamp;

/// <summary>Starts an animation. Others that were still waiting are dropped.</summary>
public sealed class AnimationTrigger : AnimationTask
{
    public AnimationConfig.TRIGGER trigger;

    protected override void Tell(Animator animator)
    {
        if (holder != null && animator.SceneObject == SceneObject) holder.PrepareAnimation(trigger, animator);
        animator.SetOnlyTrigger(trigger);
    }
}
