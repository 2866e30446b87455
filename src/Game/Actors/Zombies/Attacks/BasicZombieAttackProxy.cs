namespace KeepTheLamp;

/// <summary>The usual bite of a zombie, and the base of bosses' special attacks.</summary>
public class BasicZombieAttackProxy : ActorAttackProxyBase
{
    private const float ThrowAngle = 30;
    private const float ChestHeight = 1;

    public float skillGapTime = 10;
    public float skillRange = 3.77f;

    private readonly HitInfoData hit = new();
    private double lastTrickTime;

    protected ZombieObjectHolder holder { get; private set; }

    protected Vector2 ThrowDirection => GeneralUtils.GetDirectionWithAngle2D(ThrowAngle) * new Vector2(holder.Facing.X, 1);

    public override void NormalAttack(IAttackableObject? target)
    {
        hit.attackValue = holder.GetAttackValue();
        target?.OnReceiveHitInfo(hit);
    }

    /// <summary>Whether the boss can use its special attack now. If so, the time until the next one begins.</summary>
    public virtual bool IsCanRunSkill()
    {
        var target = holder.TargetOf(BDConfig.ZOMBIE_TARGET_TYPE.ATTACK_TARGET);
        if (target == null || target.Tag != GlobalConfig.TAG_GOOD_GUY || Time.Now - lastTrickTime < skillGapTime) return false;
        if (Math.Abs(target.Transform.Position.X - Transform.Position.X) > skillRange) return false;
        lastTrickTime = Time.Now;
        return true;
    }

    protected override void OnCreate()
    {
        holder = GetComponent<ZombieObjectHolder>()!;
        hit.attacker = SceneObject;
        lastTrickTime = Time.Now;
    }

    /// <summary>Calls zombies, which come from outside the picture.</summary>
    protected void Summon(int min, int max, string[] kinds)
    {
        foreach (var helper in GameLogicUtils.CreateZombieWaveOnScene(min, max, kinds)) Adopt(helper);
    }

    /// <summary>Gives a called zombie a share of the boss's strength. Only in the survival game it has its own.</summary>
    protected void Adopt(ZombieObjectHolder helper)
    {
        if (GlobalConfig.IsSurvival) return;

        helper.SceneObject.SetParentInPlace(SceneObject.Parent);
        if (GlobalConfig.IsStoryMode) helper.guid = EntityMgr.Instance.AddZombieEntity(helper.SceneObject);
        helper.SceneObject.AddComponent<ZombiesController>().ResetEntityAtt(holder.entityInfo!);
    }

    /// <summary>Throws something to the side that the zombie faces, just hard enough to reach the target.</summary>
    protected void Throw(SceneObject thing, IAttackableObject? target)
    {
        var item = thing.GetComponent<IThrowableObject>()!;
        var body = thing.GetComponent<Body>()!;
        var needed = target == null ? float.MaxValue : SpeedToReach(thing.Transform.Position, target.target.Transform.Position) * body.mass;
        item.thrower = SceneObject;
        body.Velocity = Vector2.Zero;
        body.AddImpulse(ThrowDirection * Math.Min(item.throwStrength, needed));
        if (item.torqueStrength > 0) body.AddTorque(-holder.Facing.X * item.torqueStrength);
    }

    /// <summary>The speed with which a thrown thing hits the chest of a target that stands at this place.</summary>
    private float SpeedToReach(Vector2 start, Vector2 feet)
    {
        var way = feet + new Vector2(0, ChestHeight) - start;
        var across = way.X * holder.Facing.X;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(ThrowAngle));

        // How far the thing has to fall below the straight line on which it starts.
        var drop = across * sin / cos - way.Y;
        if (across <= 0 || drop <= 0) return float.MaxValue;
        var seconds = MathF.Sqrt(2 * drop / Physics.Gravity);
        return across / cos / seconds;
    }
}
