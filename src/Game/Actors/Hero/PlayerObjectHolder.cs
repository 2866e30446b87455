namespace KeepTheLamp;

/// <summary>The hero in a scene.</summary>
public sealed partial class PlayerObjectHolder : ActorBTObjectHolderBasic
{
    private const int BattleSecondsRow = 25;
    private const int UsualBattleSeconds = 5;
    private const string SmellyAura = "Effect/Prefabs/Effect_echou";

    private SceneObject? smellCloud, ironManInfo;
    private Vector2 oldPos;
    private float battleSeconds;
    private float battleSecondsLeft;

    public static SceneObject? self { get; private set; }

    public PlayerBrainBD BrainBD { get; set; }
    public Animator animator { get; private set; }
    public Transform weaponRigTrans { get; private set; }

    /// <summary>The trunk of his body.</summary>
    public Transform bodyTrans1 { get; private set; }

    public Transform bulletIconPH { get; private set; }
    public Transform throwPH { get; private set; }

    public PlayerCommandArgBD? CurrentCommand
    {
        get => actorCommand as PlayerCommandArgBD;
        set => actorCommand = value;
    }

    /// <summary>Notes that the hero is fighting. For a few seconds, the quick way home costs more.</summary>
    public void SetIsBattleState()
    {
        GameVariable.isBattleState = true;
        battleSecondsLeft = battleSeconds;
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
        battleSeconds = GameValueConfig.Instance.GetGameValueByID(BattleSecondsRow)?.value ?? UsualBattleSeconds;
        GameVariable.isBattleState = false;
        Listen(DelegateMgr.Instance.onSpeedMultipleChange, OnSpeedMultipleChange);
        Listen(DelegateMgr.Instance.onSkillDataUpdate, OnSkillDataUpdate);
        Listen(DelegateMgr.Instance.playerUpdateEquipFinish, UpdateIronManInfo);
        OnSkillDataUpdate();
        UpdateIronManInfo();
    }

    protected override void OnFrame()
    {
        TellPlace();
        if (battleSecondsLeft > 0 && (battleSecondsLeft -= Time.Delta) <= 0) GameVariable.isBattleState = false;
    }

    protected override void DoOnDestroy()
    {
        if (ironManInfo != null) ironManInfo.Destroy();
        GameVariable.isBattleState = false;
        // Not if the player has changed to another hero, who is set already. By reference, since a destroyed object equals null.
        if (ReferenceEquals(self, SceneObject)) self = null;
        if (ReferenceEquals(HeroMgr.Instance.HeroEntity, SceneObject)) HeroMgr.Instance.HeroEntity = null;
        if (ReferenceEquals(Current.Player.PlayerEntity, SceneObject)) Current.Player.PlayerEntity = null;
    }

    private void TakeHealthAndSpeed()
    {
        if (GlobalConfig.IsStoryMode)
        {
            var hero = Current.Hero;
            bloodBar.Initialize(hero.Hp, hero.maxHp);
            metaActorProperty.moveSpeed = hero.GetAttValueByLevel(hero.level, "MoveSpeed");
        }
        else
        {
            var vitals = Current.Vitals;
            bloodBar.Initialize(vitals.currentBlood, vitals.maxBlood);
            OnSpeedMultipleChange();
        }
    }

    private void OnSpeedMultipleChange()
    {
        if (GlobalConfig.IsStoryMode) return;
        speedMultiple = AdventureVIPMgr.Instance.GetSpeedMultipleByVIPType()
            * (1 + Current.Vitals.speedMultiple * 0.01f)
            * (1 + IronmanMgr.Instance.GetSpeedUpValue());
    }

    /// <summary>Makes the hero faster while he wears the power suit, and shows its gauges.</summary>
    private void UpdateIronManInfo()
    {
        OnSpeedMultipleChange();
        if (ironManInfo == null && IronmanMgr.Instance.isWearIronSuit)
            ironManInfo = UIMgr.Instance.CreateHUDItem(nameof(IronManInfoItem), bulletIconPH);
    }

    /// <summary>Shows the smell around a hero who has the skill to smell like a zombie. It doesn't work at the airport.</summary>
    private void OnSkillDataUpdate()
    {
        if (GlobalConfig.IsAtAirport)
        {
            if (smellCloud != null) smellCloud.Destroy();
        }
        else if (smellCloud == null && GlobalConfig.IsSurvival
            && SkillDataMgr.Instance.GetSkillLvByType(NewSkillEffectType.EFFECT_TYPE_SMELLY) > 0)
        {
            smellCloud = Resources.Load<ObjectTemplate>(SmellyAura)?.Copy(SceneObject, Vector2.Zero);
        }
    }

    private void TellPlace()
    {
        var before = oldPos;
        oldPos = Transform.LocalPosition;
        if (oldPos == before) return;
        DelegateMgr.Instance.playerPostionChange.Send();
        if (oldPos.X != before.X) DelegateMgr.Instance.playerPostionXChange.Send();
    }
}
