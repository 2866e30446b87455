namespace KeepTheLamp;

/// <summary>A board of nails. It hurts the dead who stay on it, and the building remembers how often it still can.</summary>
public sealed class ThrowableItemStab : SceneActiveCreateStuffBasic, IThrowableObject, ICollisionEnter
{
    private const float SecondsToSettle = 1.5f;
    private const float SecondsToStab = 1;

    /// <summary>The seconds from one stab to the next.</summary>
    public float cooldown;

    public int attackValue;
    public int maxUseTime;
    public ObjectTemplate ExplodePrefab;

    private Collider mTriggerCollider;
    private double mLastStabTime = double.MinValue;

    public SceneObject? thrower { get; set; }
    public float throwStrength => 5;
    public float torqueStrength => 0;

    private ThrowableBlockVo Vo => (ThrowableBlockVo)mVo!;

    public void OnCollisionEnter(Collider other) => SoundManger.instance.PlayFX(SoundManger.FX.BuildHouse, loop: false);

    protected override void OnActive() => DelegateMgr.Instance.clearSafeHouseRoadBloke += SceneObject.Destroy;

    protected override void OnInactive() => DelegateMgr.Instance.clearSafeHouseRoadBloke -= SceneObject.Destroy;

    protected override BuildingStuffVoBasic CreateNewVo() => new ThrowableBlockVo { blood = maxUseTime };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        mTriggerCollider = SceneObject.Find("TriggerBox")!.GetComponent<Collider>()!;
        if (isFirstTimeCreate) After(SecondsToSettle, () => Vo.TakePlaceOf(Transform));
    }

    protected override void OnFixedStep()
    {
        if (mVo == null || Vo.blood <= 0 || Time.Now - mLastStabTime < cooldown) return;
        if (!mTriggerCollider.Touches(GlobalConfig.TAG_BAD_GUY)) return;

        mLastStabTime = Time.Now;
        After(SecondsToStab, Stab);
    }

    private void Stab()
    {
        var hit = new HitInfoData { attacker = thrower, attackValue = StoryThrow.Damage(StoryThrow.Nails, thrower) ?? attackValue };
        mTriggerCollider.HitAll(GlobalConfig.TAG_BAD_GUY, hit);
        GetComponent<Animator>()!.Play("stab");
        if (--Vo.blood > 0) return;

        GeneralUtils.QBCloneFromPool(ExplodePrefab, Transform.Position)!.GetComponent<QBExplosion2D>()!.Explode();
        SoundManger.instance.PlayFX(SoundManger.FX.BrokenDoor, Transform.Position);
        SceneObject.Destroy();
        VoManger.instance.mapVo.CurrentEnterBuildVo?.TryToRemoveFromActiveStuffVo(Vo);
    }
}
