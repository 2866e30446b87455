namespace KeepTheLamp;

/// <summary>
/// Base of all actors: the hero, zombies, bosses and people. It walks, has bars over its head, and tells its behaviour tree when it is hit.
/// </summary>
public class ActorBTObjectHolderBasic : Component, IAttackableObject
{
    private const float SecondsBetweenBleeds = 0.5f;

    // Rows of the story mode's table of weapon effects
    private const int SlowingEffect = 5;
    private const int BleedingEffect = 7;

    /// <summary>The factor for the speed in each step after the actor has stopped walking.</summary>
    private const float Braking = 0.8f;

    /// <summary>The key of the actor's values in <see cref="MetaActorAttributeFacade"/>.</summary>
    public string actorMetaID = "";

    /// <summary>The seconds from one attack to the next.</summary>
    public float attackCoolDown;

    public ObjectTemplate? HitBloodFXPrefab;
    public Transform hitBloodPlayPosPH;
    public Transform hitNumPlayPosPH;
    public ObjectTemplate FollowNodePrefab;

    private bool isReady;
    private double pushedUntil = -1;
    private HitInfoData? bleedingHit;
    private int bleedsLeft;
    private float sinceLastBleed;

    /// <summary>The speeds and ranges of this actor. It is a copy, which can be changed.</summary>
    public MetaActorAttributeData metaActorProperty { get; private set; } = new();

    public ActorCommandArgBasic? actorCommand { get; protected set; }
    public SceneObject followNode { get; private set; }
    public ActorBloodBar bloodBar { get; private set; }
    public Body rigid2D { get; private set; }
    public BehaviorTree? mBT { get; private set; }

    /// <summary>Whether the actor is walking. It always walks to the side that it faces.</summary>
    public bool IsMoveActorBySpeed { get; set; }

    public float speedMultiple { get; set; } = 1;

    /// <summary>For how many more seconds the actor is slowed down by a weapon of the story mode.</summary>
    public float SlowTick { get; set; }

    public SceneObject target => SceneObject;

    /// <summary>One unit to the left or to the right.</summary>
    public Vector2 Facing => BDUtils.GetCurrentFaceDirV2(Transform, metaActorProperty.originalFaceTo);

    /// <summary>The hit that makes the actor bleed: for some time, a share of it is repeated twice a second.</summary>
    public HitInfoData HitInfo
    {
        set
        {
            var bleeding = WeaponConfig.Instance.GetEffectInfoById(BleedingEffect)!;
            // Without the weapon, since its sound would be repeated too.
            bleedingHit = value with { attackValue = Utile.RoundToInt(value.attackValue * bleeding.value), weaponID = "" };
            bleedsLeft = bleeding.time;
            sinceLastBleed = 0;
        }
    }

    /// <summary>Called when the behaviour tree begins. The code that has made the actor has set its values by then.</summary>
    public void Initialize()
    {
        if (isReady) return;
        isReady = true;
        if (actorMetaID.Length == 0) Log.Error("Found error, name: " + SceneObject.Name);
        else if (MetaActorAttributeFacade.instance.GetMetaByID(actorMetaID) is { } shared) metaActorProperty = shared with { };

        followNode = PoolMgr.Instance.GetObject(FollowNodePrefab, Transform.Position)!;
        followNode.GetComponent<ActorFollowNode>()!.target = Transform;
        bloodBar = followNode.Find("BloodBar")!.GetComponent<ActorBloodBar>()!;
        rigid2D = GetComponent<Body>()!;
        mBT = GetComponent<BehaviorTree>();
        DoInitialize();
    }

    public virtual void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        if (mBT != null) mBT.SendEvent(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO), hitInfo);
    }

    public virtual bool IsDead() => false;

    /// <summary>Lets the actor be pushed by physics for some seconds, without walking.</summary>
    public void SetOffPhysicControlTime(float gap) => pushedUntil = Time.Now + gap;

    public void TurnTo(float x) => BDUtils.Turn(Transform, Facing, x);

    /// <summary>Called before the behaviour tree starts an animation.</summary>
    public virtual void PrepareAnimation(AnimationConfig.TRIGGER trigger, Animator animator) { }

    protected virtual void DoInitialize() { }

    protected virtual void DoOnDestroy() { }

    protected override void OnFixedStep()
    {
        if (!isReady) return;
        if (Time.Now > pushedUntil) Move();
        if (bleedsLeft > 0) Bleed();
    }

    protected sealed override void OnDestroy()
    {
        // When a scene ends, the follow node may be destroyed before its actor.
        if (followNode != null && followNode.IsActive) PoolMgr.Instance.ReuseObject(followNode);
        DoOnDestroy();
    }

    private void Move()
    {
        if (IsMoveActorBySpeed) rigid2D.Velocity = Facing * metaActorProperty.moveSpeed * TakeSpeedShare();
        else if (rigid2D.Velocity is { X: not 0 } sliding) rigid2D.Velocity = sliding with { X = sliding.X * (1 - Braking) };
    }

    private float TakeSpeedShare()
    {
        if (!GlobalConfig.IsStoryMode) return speedMultiple;
        if (SlowTick <= 0) return 1;
        SlowTick -= Time.FixedDelta;
        return WeaponConfig.Instance.GetEffectInfoById(SlowingEffect)!.value;
    }

    private void Bleed()
    {
        sinceLastBleed += Time.FixedDelta;
        if (sinceLastBleed <= SecondsBetweenBleeds) return;
        sinceLastBleed = 0;
        bleedsLeft--;
        OnReceiveHitInfo(bleedingHit!);
    }
}
