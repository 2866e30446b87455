namespace KeepTheLamp;

/// <summary>A zombie, a boss or a trader, with the record by which its building remembers it.</summary>
public partial class ZombieObjectHolder : ActorBTObjectHolderBasic, ISceneActiveCreateStuff
{
    private const string HuntTree = "BD/AI/Core/Base/Idel/Hunt";
    private const string WatchTree = "BD/AI/Core/Base/Idel/BasicIdel";

    /// <summary>Its row in <see cref="MetaActorConfig"/>.</summary>
    public string metaID = "";

    /// <summary>Tells it from the others that come with the same room.</summary>
    public string uniqueMarker = "NONE";

    /// <summary>The building forgets it.</summary>
    public bool isNotSerialize;

    /// <summary>It comes with its room.</summary>
    public bool isPreRoomZombie;

    public bool isBoss;
    public bool isDog;

    /// <summary>Its blow lands even when the target has walked off.</summary>
    public bool isIgnoreAttackConfirm;

    public ObjectTemplate? AlertPerfab;
    public Transform? alertPH;

    /// <summary>The pieces that it bursts into. Without them it falls.</summary>
    public ObjectTemplate? ExplodPrefab;

    public ObjectTemplate? DiedBodyChestPrefab;

    public ActorVo? vo { get; set; }
    public MetaActorInfo meta { get; private set; }
    public ZombieBrainBD BrainBD { get; set; }
    public bool hasFindPlayer { get; set; }

    /// <summary>It is on the hero's side whatever he does, so its wounds show in his colour.</summary>
    public virtual bool IsFriendly => false;

    // Set by whoever makes it
    public EntityAttribute? entityInfo { get; set; }
    public SpecialZombiesInfo? SpecialZombie { get; set; }
    public SceneObject? bornRoom { get; set; }
    public int RoomLevel { get; set; }

    /// <summary>Its key in <see cref="EntityMgr"/>.</summary>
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

    /// <summary>From now on it goes for the hero without having to see him.</summary>
    public void Hunt() => GetComponent<BehaviorTree>()!.SetVariable("IdelMod", Resources.Load<ExternalTree>(HuntTree));

    /// <summary>From now on it only goes for what it sees.</summary>
    public void StopHunting() => GetComponent<BehaviorTree>()!.SetVariable("IdelMod", Resources.Load<ExternalTree>(WatchTree));

    /// <summary>By its own doing, whatever armour it wears.</summary>
    public void DropDead()
    {
        if (!IsDead()) OnReceiveHitInfo(new HitInfoData { attackValue = vo!.blood, isOnlyCaculateAttack = true });
    }

    /// <summary>The end of every death: the mode hears of it, and the building forgets it.</summary>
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
            // The player left while it fell.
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

    /// <summary>Gives a new record to the building.</summary>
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

    /// <summary>Whoever was after the old hero is after the new one.</summary>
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
