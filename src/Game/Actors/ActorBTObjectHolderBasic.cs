namespace KeepTheLamp;

/// <summary>What everybody in a fight has: a body that walks, bars over his head, and a tree that is told when he is hit.</summary>
public class ActorBTObjectHolderBasic : Component, IAttackableObject
{
    private const float continueGap = 0.5f;
    private const int SlowingEffect = 5;
    private const int BleedingEffect = 7;

    /// <summary>The share of its speed that a body loses in each step once it has stopped walking.</summary>
    private const float Braking = 0.8f;

    /// <summary>His entry in <see cref="MetaActorAttributeFacade"/>.</summary>
    public string actorMetaID = "";

    /// <summary>The seconds from one of his attacks to the next.</summary>
    public float attackCoolDown;

    public ObjectTemplate? HitBloodFXPrefab;
    public Transform hitBloodPlayPosPH;
    public Transform hitNumPlayPosPH;
    public ObjectTemplate FollowNodePrefab;

    private bool mIsAlreadyInit;
    private double mOutPhysicControlTime = -1;
    private HitInfoData? hitInfoData;
    private int continueTime;
    private float continueTick;

    /// <summary>His own copy: a mode may change it.</summary>
    public MetaActorAttributeData metaActorProperty { get; private set; } = new();

    public ActorCommandArgBasic? actorCommand { get; protected set; }
    public SceneObject followNode { get; private set; }
    public ActorBloodBar bloodBar { get; private set; }
    public Body rigid2D { get; private set; }
    public BehaviorTree? mBT { get; private set; }

    /// <summary>He walks the way he faces.</summary>
    public bool IsMoveActorBySpeed { get; set; }

    public float speedMultiple { get; set; } = 1;

    /// <summary>For how many more seconds a weapon of the story mode slows him down.</summary>
    public float SlowTick { get; set; }

    public SceneObject target => SceneObject;

    /// <summary>One unit to the left or to the right.</summary>
    public Vector2 Facing => BDUtils.GetCurrentFaceDirV2(Transform, metaActorProperty.originalFaceTo);

    /// <summary>Makes him bleed: a share of this hit comes again twice a second, for a while, and without a sound.</summary>
    public HitInfoData HitInfo
    {
        set
        {
            var bleeding = WeaponConfig.Instance.GetEffectInfoById(BleedingEffect)!;
            hitInfoData = value with { attackValue = Utile.RoundToInt(value.attackValue * bleeding.value), weaponID = "" };
            continueTime = bleeding.time;
            continueTick = 0;
        }
    }

    /// <summary>His brain calls this when it wakes; whoever made him has set him up by then.</summary>
    public void Initialize()
    {
        if (mIsAlreadyInit) return;
        mIsAlreadyInit = true;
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

    /// <summary>For this long he flies wherever he was knocked.</summary>
    public void SetOffPhysicControlTime(float gap) => mOutPhysicControlTime = Time.Now + gap;

    public void TurnTo(float x) => BDUtils.Turn(Transform, Facing, x);

    /// <summary>His tree is about to start an animation.</summary>
    public virtual void PrepareAnimation(AnimationConfig.TRIGGER trigger, Animator animator) { }

    protected virtual void DoInitialize() { }

    protected virtual void DoOnDestroy() { }

    protected override void OnFixedStep()
    {
        if (!mIsAlreadyInit) return;
        if (Time.Now > mOutPhysicControlTime) Move();
        if (continueTime > 0) Bleed();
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
        continueTick += Time.FixedDelta;
        if (continueTick <= continueGap) return;
        continueTick = 0;
        continueTime--;
        OnReceiveHitInfo(hitInfoData!);
    }
}
