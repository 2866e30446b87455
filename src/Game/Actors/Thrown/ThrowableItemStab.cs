namespace KeepTheLamp;

/// <summary>A board with nails, which hurts zombies that stand on it. After a number of times it breaks.</summary>
public sealed class ThrowableItemStab : ThrownBlock, ICollisionEnter
{
    private const float SecondsToStab = 1;

    /// <summary>Its row in the table of sounds.</summary>
    private const string Nails = "Nails";

    /// <summary>The seconds from one stab to the next.</summary>
    public float cooldown;

    public int attackValue;
    public int maxUseTime;

    private Collider spikes;
    private double lastStabTime = double.MinValue;

    public void OnCollisionEnter(Collider other) => SoundManger.instance.PlayFX(SoundManger.FX.BuildHouse);

    // The health in the record is the number of stabs that are left.
    protected override BuildingStuffVoBasic CreateNewVo() => new ThrowableBlockVo { blood = maxUseTime };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        spikes = SceneObject.Find("TriggerBox")!.GetComponent<Collider>()!;
        base.Initialize(isFirstTimeCreate);
    }

    protected override void OnFixedStep()
    {
        if (ownRecord == null || Vo.blood <= 0 || Time.Now - lastStabTime < cooldown) return;
        if (!spikes.Touches(GlobalConfig.TAG_BAD_GUY)) return;

        lastStabTime = Time.Now;
        After(SecondsToStab, Stab);
    }

    private void Stab()
    {
        var damage = StoryThrow.Damage(StoryThrow.Nails, thrower) ?? attackValue;
        var hit = new HitInfoData { attacker = thrower, attackValue = damage, weaponID = Nails };
        spikes.HitAll(GlobalConfig.TAG_BAD_GUY, hit);
        GetComponent<Animator>()!.Play("stab");
        if (--Vo.blood <= 0) Burst();
    }
}
