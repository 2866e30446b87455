namespace KeepTheLamp;

/// <summary>The charge of the bricklayer. He runs through doors until he has hit somebody or the time is over.</summary>
public sealed class BrickManSkill2AttackProxy : BasicZombieSkill2AttackProxy
{
    private const float RunSeconds = 2;
    private const float RunSpeed = 6;
    private const float PushForce = 10;
    private const float Reach = 1.245f;
    private const float SecondsOfFlight = 0.2f;

    /// <summary>The dust at his feet.</summary>
    public Particles dust;

    protected override int UsualDamage => 30;
    protected override float UsualGap => 5;

    /// <summary>Outside the survival game, it is a share of the zombie's usual damage.</summary>
    private int Damage => holder.entityInfo is { } row && !GlobalConfig.IsSurvival
        ? Utile.RoundToInt(row.Attck * row.zombies_skill)
        : trickDamage;

    public override void OnSkillInterrupted()
    {
        base.OnSkillInterrupted();
        holder.rigid2D.Velocity = Vector2.Zero;
    }

    protected override void OnFixedStep()
    {
        if (Time.Now - lastRunTime > RunSeconds) isRunning = false;
        if (!isRunning) return;

        foreach (var hit in Ahead(Transform.Position + Vector2.UnitY, Reach))
        {
            if (!Smash(hit.Whole) && hit.Whole.Tag == GlobalConfig.TAG_GOOD_GUY) RunOver(hit.Whole);
        }
        holder.rigid2D.Velocity = holder.Facing * RunSpeed;
        dust.Emit(1);
    }

    private void RunOver(SceneObject somebody)
    {
        isRunning = false;
        if (somebody.GetComponent<ActorBTObjectHolderBasic>() is not { } victim) return;

        Strike(victim, Damage);
        victim.SetOffPhysicControlTime(SecondsOfFlight);
        victim.rigid2D.Velocity = Vector2.Zero;
        victim.rigid2D.AddImpulse(holder.Facing * PushForce);
    }
}
