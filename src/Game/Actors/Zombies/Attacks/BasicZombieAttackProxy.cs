namespace KeepTheLamp;

/// <summary>A plain bite, and the time that a boss waits between two of its tricks.</summary>
public class BasicZombieAttackProxy : ActorAttackProxyBase
{
    protected const float ThrowAngle = 30;

    public float skillGapTime = 10;
    public float skillRange = 3.77f;

    private readonly HitInfoData mHitInfo = new();
    private double mLastUseSkillTime;

    protected ZombieObjectHolder mObjectHolder { get; private set; }

    public override void NormalAttack(IAttackableObject? target)
    {
        mHitInfo.attackValue = mObjectHolder.GetAttackValue();
        target?.OnReceiveHitInfo(mHitInfo);
    }

    /// <summary>With a yes the wait for the next one begins.</summary>
    public virtual bool IsCanRunSkill()
    {
        var target = mObjectHolder.TargetOf(BDConfig.ZOMBIE_TARGET_TYPE.ATTACK_TARGET);
        if (target == null || target.Tag != GlobalConfig.TAG_GOOD_GUY || Time.Now - mLastUseSkillTime < skillGapTime) return false;
        if (Math.Abs(target.Transform.Position.X - Transform.Position.X) > skillRange) return false;
        mLastUseSkillTime = Time.Now;
        return true;
    }

    protected override void OnCreate()
    {
        mObjectHolder = GetComponent<ZombieObjectHolder>()!;
        mHitInfo.attacker = SceneObject;
        mLastUseSkillTime = Time.Now;
    }

    /// <summary>Sends something flying and spinning the way the zombie faces.</summary>
    /// <param name="needed">The strength that would be enough. It uses no more than that.</param>
    protected void Throw(SceneObject thing, float needed = float.MaxValue)
    {
        var item = thing.GetComponent<IThrowableObject>()!;
        var body = thing.GetComponent<Body>()!;
        var side = mObjectHolder.Facing.X;
        item.thrower = SceneObject;
        body.Velocity = Vector2.Zero;
        var direction = GeneralUtils.GetDirectionWithAngle2D(side > 0 ? ThrowAngle : 180 - ThrowAngle);
        body.AddImpulse(direction * Math.Min(item.throwStrength, needed));
        if (item.torqueStrength > 0) body.AddTorque(-side * item.torqueStrength);
    }
}
