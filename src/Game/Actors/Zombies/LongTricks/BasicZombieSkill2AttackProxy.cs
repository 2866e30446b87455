namespace KeepTheLamp;

/// <summary>Base of the bosses' long attacks, which reach along the corridor and break doors.</summary>
public abstract class BasicZombieSkill2AttackProxy : Component
{
    private readonly List<RayHit> hits = [];
    private float skillGap;

    protected ZombieObjectHolder holder { get; private set; }
    protected bool isRunning { get; set; }
    protected double lastRunTime { get; private set; }

    /// <summary>The damage in the survival game at the present difficulty.</summary>
    protected int trickDamage { get; private set; }

    protected abstract int UsualDamage { get; }

    /// <summary>The seconds between the starts of two such attacks.</summary>
    protected abstract float UsualGap { get; }

    public bool IsCanRunSkill() => Time.Now - lastRunTime > skillGap;

    public virtual void StartRunSkill()
    {
        lastRunTime = Time.Now;
        isRunning = true;
        GetComponent<Animator>()!.SetOnlyTrigger(AnimationConfig.TRIGGER.playSkill2DuringTrigger);
    }

    public TreeStatus UpdateSkill() => isRunning ? TreeStatus.Running : TreeStatus.Success;

    /// <summary>Called when the attack ends, interrupted or not.</summary>
    public virtual void OnSkillInterrupted() => isRunning = false;

    protected override void OnStart()
    {
        holder = GetComponent<ZombieObjectHolder>()!;
        lastRunTime = Time.Now;
        var factors = MetaDifficultyConfig.instance.GetBoss_Diff(holder.metaID);
        // Multiplied as decimals, since a float can come out a little too high and would then be rounded up.
        (trickDamage, skillGap) = factors.skill > 0
            ? ((int)Math.Ceiling((decimal)factors.skill * UsualDamage), factors.time * UsualGap)
            : (UsualDamage, UsualGap);
    }

    /// <summary>Everything in front of the boss, the nearest first.</summary>
    protected List<RayHit> Ahead(Vector2 start, float length)
    {
        Physics.CastRay(start, holder.Facing, length, Tools.Instance.GetSerachLayer(), hits, exceptTag: GlobalConfig.TAG_BAD_GUY);
        return hits;
    }

    /// <returns>Whether it was a door or a barricade, which is broken now.</returns>
    protected bool Smash(SceneObject thing)
    {
        if (thing.Tag is not (GlobalConfig.TAG_DOOR or GlobalConfig.TAG_ROAD_BLOCK)) return false;
        if (thing.GetComponent<IAttackableObject>() is not { } obstacle || obstacle.IsDead()) return false;

        obstacle.OnReceiveHitInfo(new HitInfoData { attacker = SceneObject, attackValue = HitInfoData.ScriptedKill });
        return true;
    }

    protected void Strike(ActorBTObjectHolderBasic victim, int damage)
    {
        victim.OnReceiveHitInfo(new HitInfoData { attacker = SceneObject, attackValue = damage });
        ShakeCamera.IfInView(victim.Transform.Position);
    }
}
