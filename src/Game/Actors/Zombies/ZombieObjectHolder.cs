namespace KeepTheLamp;

/// <summary>A zombie or boss in a scene, and the base of people. It has a record that the building saves.</summary>
public partial class ZombieObjectHolder : ActorBTObjectHolderBasic, ISceneActiveCreateStuff
{
    private const string HuntTree = "BD/AI/Core/Base/Idel/Hunt";
    private const string WatchTree = "BD/AI/Core/Base/Idel/BasicIdel";

    /// <summary>The row in <see cref="MetaActorConfig"/>.</summary>
    public string metaID = "";

    /// <summary>Tells it from other zombies of the same room's template.</summary>
    public string uniqueMarker = "NONE";

    /// <summary>Whether it isn't saved with the building.</summary>
    public bool isNotSerialize;

    /// <summary>Whether it is part of a room's template.</summary>
    public bool isPreRoomZombie;

    public bool isBoss;
    public bool isDog;

    /// <summary>Whether it finishes an attack even when the target has walked away.</summary>
    public bool isIgnoreAttackConfirm;

    public ObjectTemplate? AlertPerfab;
    public Transform? alertPH;

    /// <summary>The template of the pieces into which it bursts; null for a zombie that falls instead.</summary>
    public ObjectTemplate? ExplodPrefab;

    public ObjectTemplate? DiedBodyChestPrefab;

    public ActorVo? vo { get; set; }
    public MetaActorInfo meta { get; private set; }
    public ZombieBrainBD BrainBD { get; set; }

    /// <summary>For a boss of the story mode that follows from floor to floor: whether it has seen the hero.</summary>
    public bool hasFindPlayer { get; set; }

    /// <summary>Whether it is always on the hero's side. Then damage on it is shown in the colour for the hero.</summary>
    public virtual bool IsFriendly => false;

    // Set by the code that makes the zombie. The first is its row in the tables of the story mode or the defence nights; else it is null.
    public EntityAttribute? entityInfo { get; set; }
    public SpecialZombiesInfo? SpecialZombie { get; set; }
    public SceneObject? bornRoom { get; set; }
    public int RoomLevel { get; set; }

    /// <summary>The number in <see cref="EntityMgr"/>.</summary>
    public int guid { get; set; }

    public ZombieCommandArgBD? CurrentCommand
    {
        get => actorCommand as ZombieCommandArgBD;
        set => actorCommand = value;
    }

    public override bool IsDead() => vo == null || vo.blood < 1;

    public virtual void ReCreateByVo(BuildingStuffVoBasic record)
    {
        vo = (ActorVo)record;
        RoomLevel = vo.roomLevel;
    }

    public SceneObject? TargetOf(BDConfig.ZOMBIE_TARGET_TYPE kind) => CurrentCommand?.GetTargetByType(kind);

    /// <summary>Makes the zombie follow the hero from now on, without seeing him.</summary>
    public void Hunt() => GetComponent<BehaviorTree>()!.SetVariable("IdelMod", Resources.Load<ExternalTree>(HuntTree));

    /// <summary>Makes the zombie attack only what it sees, from now on.</summary>
    public void StopHunting() => GetComponent<BehaviorTree>()!.SetVariable("IdelMod", Resources.Load<ExternalTree>(WatchTree));

    /// <summary>Kills the zombie at once, without an attacker.</summary>
    public void DropDead()
    {
        if (!IsDead()) OnReceiveHitInfo(new HitInfoData { attackValue = vo!.blood, isOnlyCaculateAttack = true });
    }

    /// <summary>Called at the end of each death: tells the present mode, and removes the zombie from the building's records.</summary>
    public void HandleDieFinish()
    {
        EntityMgr.Instance.RemoveEntity(SceneObject);
        SceneObject.Destroy();
        Current.Building?.TryToRemoveFromActiveStuffVo(vo!);
    }

    protected override void OnActive() => Listen(DelegateMgr.Instance.preChangeRole, ChangePlayer);

    protected override void DoInitialize()
    {
        meta = MetaActorConfig.instance.GetActorInfo(metaID)!;
        TryToCreateVo();
        if (vo == null || vo.blood < 1)
        {
            // The player has left the building while the zombie was falling.
            if (vo != null) Current.Building?.TryToRemoveFromActiveStuffVo(vo);
            SceneObject.Destroy();
            return;
        }
        bloodBar.Initialize(vo.blood, vo.maxBlood);
        if (!GlobalConfig.IsSurvival && entityInfo != null) TakeRangesOf(entityInfo);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GAME_SCENE_QUIT), OnReceiveGameSceneQuitNotify);
        Listen(DelegateMgr.Instance.clearSmellyEffect, OnReceiveClearSmellyEffect);
        vo.PutInPlace(Transform);
    }

    protected virtual ActorVo CreateNewVo(string uid)
    {
        var record = new ActorVo { roomLevel = RoomLevel };
        if (GlobalConfig.IsSurvival) GrowWithTheDays(record);
        record.blood = record.maxBlood = FullBlood(record);
        return Enter(record, uid);
    }

    /// <summary>Adds a new record to the building.</summary>
    protected ActorVo Enter(ActorVo record, string uid)
    {
        record.UID = uid;
        record.prefabID = metaID;
        record.TakePlaceOf(Transform);
        if (isNotSerialize) return record;

        if (isPreRoomZombie) Current.Building?.AddPassiveCreateStuffVo(record);
        else Current.Building?.AddActiveCreateStuffVo(record);
        return record;
    }

    private void TryToCreateVo()
    {
        if (vo != null) return;
        if (!GlobalConfig.IsSurvival || GlobalConfig.IsAtAirport)
        {
            vo = CreateNewVo(CreateUID());
        }
        // The record of a boss comes from the world map, so a boss without one doesn't belong here.
        else if (!isBoss)
        {
            var uid = CreateUID();
            vo = Current.Building?.GetStuffVoByUID<ActorVo>(uid) ?? CreateNewVo(uid);
        }
    }

    private string CreateUID() => SceneActiveCreateStuffBasic.UIDWithinRoom(SceneObject, uniqueMarker);

    private void TakeRangesOf(EntityAttribute row)
    {
        if (row.C_range != 0) metaActorProperty.chaseRange = row.C_range;
        if (row.V_range != 0) metaActorProperty.viewRange = row.V_range;
        if (row.A_range != 0) metaActorProperty.attackRange = row.A_range;
        if (GlobalConfig.IsDefenceNight && row is DFZombies { speed: > 0 } attacker) metaActorProperty.moveSpeed = attacker.speed;
    }

    private void OnReceiveGameSceneQuitNotify() => vo?.TakePlaceOf(Transform);

    /// <summary>Makes the zombie follow the new hero if it was following the old one.</summary>
    private void ChangePlayer(int index)
    {
        var hero = Tools.Instance.GetPlayer();
        if (CurrentCommand is not { } command || hero == null) return;
        foreach (var kind in Enum.GetValues<BDConfig.ZOMBIE_TARGET_TYPE>())
        {
            var old = command.GetTargetByType(kind);
            if (old != null && old.Name.Contains("PlayerCharacter")) command.ResetTargetByType(kind, hero.SceneObject);
        }
    }
}
