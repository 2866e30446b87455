namespace KeepTheLamp;

/// <summary>The hero in a scene: where things hang on him, how fast he is, and whether he is in a fight.</summary>
public sealed partial class PlayerObjectHolder : ActorBTObjectHolderBasic
{
    private const int BattleSecondsRow = 25;
    private const int UsualBattleSeconds = 5;

    private Vector2 oldPos;
    private float battleStateTime;
    private float battleStateTick;

    public static SceneObject? self { get; private set; }

    public PlayerBrainBD BrainBD { get; set; }
    public Animator animator { get; private set; }
    public Transform weaponRigTrans { get; private set; }
    public Transform bodyTrans1 { get; private set; }
    public Transform bulletIconPH { get; private set; }
    public Transform throwPH { get; private set; }

    // The muzzle of his gun, and where its shells come out
    public Transform? gunPointPH { get; set; }
    public Transform? shellPH { get; set; }

    public PlayerCommandArgBD? CurrentCommand
    {
        get => actorCommand as PlayerCommandArgBD;
        set => actorCommand = value;
    }

    /// <summary>He has struck or was hit: for a few seconds the quick way home costs more.</summary>
    public void SetIsBattleState()
    {
        GameVariable.isBattleState = true;
        battleStateTick = battleStateTime;
    }

    protected override void OnCreate()
    {
        self = SceneObject;
        animator = GetComponent<Animator>()!;
    }

    protected override void DoInitialize()
    {
        throwPH = SceneObject.Find("ThrowPH")!.Transform;
        weaponRigTrans = SceneObject.Find("Skeleton/weapon")!.Transform;
        bodyTrans1 = SceneObject.Find("Skeleton/body1")!.Transform;
        bulletIconPH = followNode.Find("BulletIconPH")!.Transform;
        TakeHealthAndSpeed();
        battleStateTime = GameValueConfig.Instance.GetGameValueByID(BattleSecondsRow)?.value ?? UsualBattleSeconds;
        GameVariable.isBattleState = false;
        DelegateMgr.Instance.onSpeedMultipleChange += OnSpeedMultipleChange;
    }

    protected override void OnFrame()
    {
        TellPlace();
        if (battleStateTick > 0 && (battleStateTick -= Time.Delta) <= 0) GameVariable.isBattleState = false;
    }

    protected override void DoOnDestroy()
    {
        DelegateMgr.Instance.onSpeedMultipleChange -= OnSpeedMultipleChange;
        GameVariable.isBattleState = false;
        // When the player changes his hero, the new one is there already.
        if (ReferenceEquals(self, SceneObject)) self = null;
        if (ReferenceEquals(HeroMgr.Instance.HeroEntity, SceneObject)) HeroMgr.Instance.HeroEntity = null;
    }

    private void TakeHealthAndSpeed()
    {
        if (GlobalConfig.IsStoryMode)
        {
            var hero = HeroMgr.Instance.HeroDataInfo;
            bloodBar.Initialize(hero.Hp, hero.maxHp);
            metaActorProperty.moveSpeed = hero.GetAttValueByLevel(hero.level, "MoveSpeed");
        }
        else
        {
            var survivor = VoManger.instance.playerVo.property;
            bloodBar.Initialize(survivor.currentBlood, survivor.maxBlood);
            OnSpeedMultipleChange();
        }
    }

    private void OnSpeedMultipleChange()
    {
        if (GlobalConfig.IsStoryMode) return;
        speedMultiple = AdventureVIPMgr.Instance.GetSpeedMultipleByVIPType()
            * (1 + VoManger.instance.playerVo.property.speedMultiple * 0.01f)
            * (1 + IronmanMgr.Instance.GetSpeedUpValue());
    }

    private void TellPlace()
    {
        var before = oldPos;
        oldPos = Transform.LocalPosition;
        if (oldPos == before) return;
        DelegateMgr.Instance.playerPostionChange?.Invoke();
        if (oldPos.X != before.X) DelegateMgr.Instance.playerPostionXChange?.Invoke();
    }
}
