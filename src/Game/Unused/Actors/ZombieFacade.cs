namespace KeepTheLamp;

/// <summary>
/// A zombie without a holder component: its behaviour tree keeps everything in variables. Its building remembers it like any other.
/// </summary>
public sealed class ZombieFacade : Component, IAttackableObject, ISceneActiveCreateStuff
{
    /// <summary>How much its speed differs from that of others, so that a crowd doesn't walk in step.</summary>
    private const float SpeedScatter = 0.2f;

    /// <inheritdoc cref="ZombieObjectHolder.isPreRoomZombie"/>
    public bool isPreRoomZombie;

    /// <inheritdoc cref="ZombieObjectHolder.uniqueMarker"/>
    public string uniqueMarker = "NONE";

    /// <inheritdoc cref="SceneActiveCreateStuffBasic.prefabID"/>
    public string prefabID = "";

    /// <inheritdoc cref="ZombieObjectHolder.metaID"/>
    public string metaID = "";

    /// <summary>The zombie's values. The tree gets them as <see cref="PlainVariables.vo"/>.</summary>
    public ActorAttributeData figures = new();

    public Transform hitNumPlayPosPH;
    public ObjectTemplate FollowNodePrefab;
    public ObjectTemplate AlertPerfab;
    public Transform alertRoot;

    private SceneObject? followNode;
    private ActorBeatenHandlerBasicOld? wounds;

    public ActorVo? vo { get; private set; }

    public MetaActorInfo meta => MetaActorConfig.instance.GetActorInfo(metaID)!;

    public int RoomLevel { get; set; }

    public SceneObject target => SceneObject;

    /// <summary>The code that creates the zombie calls this once the zombie stands in its place.</summary>
    public void FirstTimeCreate()
    {
        if (isPreRoomZombie) return;
        var record = CreateNewVo(QBUUID.instance.GetShortUID());
        Current.Building?.AddActiveCreateStuffVo(record);
        Initialize(record);
    }

    public void ReCreateByVo(BuildingStuffVoBasic record) => Initialize((ActorVo)record);

    public void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        if (vo is { blood: > 0 }) wounds!.OnReceiveHitInfo(hitInfo);
    }

    /// <summary>Always false: a dead zombie vanishes at once and leaves no body.</summary>
    public bool IsDead() => false;

    protected override void OnStart()
    {
        if (!isPreRoomZombie) return;

        var uid = SceneActiveCreateStuffBasic.UIDWithinRoom(SceneObject, uniqueMarker);
        var record = Current.Building?.GetStuffVoByUID<ActorVo>(uid);
        if (record == null)
        {
            record = CreateNewVo(uid);
            Current.Building?.AddPassiveCreateStuffVo(record);
        }
        Initialize(record);
    }

    protected override void OnDestroy()
    {
        if (followNode != null) followNode.Destroy();
    }

    private ActorVo CreateNewVo(string uid)
    {
        var blood = ZombieObjectHolder.BloodInRoom(meta, RoomLevel);
        var record = new ActorVo { UID = uid, prefabID = prefabID, blood = blood, maxBlood = blood };
        record.TakePlaceOf(Transform);
        return record;
    }

    private void Initialize(ActorVo record)
    {
        vo = record;
        if (vo.blood < 1)
        {
            SceneObject.Destroy();
            return;
        }

        vo.PutInPlace(Transform);
        followNode = FollowNodePrefab.Copy(localPosition: Transform.Position);
        followNode.GetComponent<ActorFollowNode>()!.target = Transform;
        var bloodBar = followNode.Find("BloodBar")!.GetComponent<ActorBloodBar>()!;
        bloodBar.Initialize(vo.blood, vo.maxBlood);
        wounds = new ZombieBeatenHandlerOld(this, bloodBar);

        var tree = GetComponent<BehaviorTree>()!;
        new ZombieBDHandler(this).Initialize(tree);
        figures.moveSpeedX += Dice.Range(-SpeedScatter, SpeedScatter);
        tree.SetVariable(PlainVariables.vo, figures);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GAME_SCENE_QUIT), OnReceiveGameSceneQuitNotify);
    }

    private void OnReceiveGameSceneQuitNotify() => vo!.TakePlaceOf(Transform);
}
