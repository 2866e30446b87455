namespace KeepTheLamp;

/// <summary>Makes the hero wait until his weapon is ready for the next attack.</summary>
public sealed class RealPlayerAimBD : RealTaskActionBase
{
    private double lastAttackTime;

    public override string Name => "Gate";

    public override string GetID() => "WWJfFCwMFgAOVYMv";

    public override void OnStart() => Hero.animator.SetOnlyTrigger(AnimationConfig.TRIGGER.playAttackAimTrigger);

    public override TreeStatus OnUpdate()
    {
        if (Time.Now - lastAttackTime <= Hero.Weapon.Interval) return TreeStatus.Running;

        lastAttackTime = Time.Now;
        return TreeStatus.Success;
    }

    protected override void OnAwake() => lastAttackTime = Time.Now;
}
