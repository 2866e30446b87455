namespace KeepTheLamp;

/// <summary>The charge of the bricklayer. He runs through doors until he has hit somebody or the time is over.</summary>
public sealed class BrickManSkill2AttackProxy : BasicZombieSkill2AttackProxy
{
    private const float SKILL_TIME = 2;
    private const float SKILL_MOVE_SPEED = 6;
    private const float SKILL_PUSH_FORCE = 10;
    private const float Reach = 1.245f;
    private const float SecondsOfFlight = 0.2f;

    /// <summary>The dust at his feet.</summary>
    public Particles dust;

    protected override int UsualDamage => 30;
    protected override float UsualGap => 5;

    /// <summary>Outside the survival game, it is a share of the zombie's usual damage.</summary>
    private int Damage => mObjectHolder.entityInfo is { } row && !GlobalConfig.IsSurvival
        ? Utile.RoundToInt(row.Attck * row.zombies_skill)
        : skill_damage;

    public override void OnSkillInterrupted()
    {
        base.OnSkillInterrupted();
        mObjectHolder.rigid2D.Velocity = Vector2.Zero;
    }

    protected override void OnFixedStep()
    {
        if (Time.Now - mLastRunSkillTime > SKILL_TIME) mIsDuringSkill = false;
        if (!mIsDuringSkill) return;

        foreach (var hit in Ahead(Transform.Position + Vector2.UnitY, Reach))
        {
            if (!Smash(hit.Whole) && hit.Whole.Tag == GlobalConfig.TAG_GOOD_GUY) RunOver(hit.Whole);
        }
        mObjectHolder.rigid2D.Velocity = mObjectHolder.Facing * SKILL_MOVE_SPEED;
        dust.Emit(1);
    }

    private void RunOver(SceneObject somebody)
    {
        mIsDuringSkill = false;
        if (somebody.GetComponent<ActorBTObjectHolderBasic>() is not { } victim) return;

        Strike(victim, Damage);
        victim.SetOffPhysicControlTime(SecondsOfFlight);
        victim.rigid2D.Velocity = Vector2.Zero;
        victim.rigid2D.AddImpulse(mObjectHolder.Facing * SKILL_PUSH_FORCE);
    }
}
