namespace KeepTheLamp;

/// <summary>Makes an actor aim until its next attack is possible.</summary>
public sealed class AimAttackUntilCoolDown : ActorTask<ActorBTObjectHolderBasic>
{
    private Animator animator;
    private double lastAttackTime;

    // The tree of an actor without a holder keeps such values in its variables. Such actors only come with updates.
    private float CoolDown =>
        holder != null ? holder.attackCoolDown : Tree.GetVariable<ActorAttributeData>(PlainVariables.vo)!.attackCoolDown;

    protected override void OnAwake()
    {
        base.OnAwake();
        animator = GetComponent<Animator>()!;
        lastAttackTime = Time.Now;
    }

    protected override void OnStart() => animator.SetOnlyTrigger(AnimationConfig.TRIGGER.playAttackAimTrigger);

    protected override TreeStatus OnUpdate()
    {
        if (Time.Now - lastAttackTime <= CoolDown) return TreeStatus.Running;
        lastAttackTime = Time.Now;
        return TreeStatus.Success;
    }
}
