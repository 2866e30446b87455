namespace KeepTheLamp;

/// <summary>
/// The rules for weapons of the story mode. Guns wear out instead of using ammunition, and some families have a special effect.
/// </summary>
public sealed class StoryWeapon(PlayerObjectHolder hero) : HeldWeapon(hero)
{
    // The families with a special effect, as rows of WeaponConfig.effect
    private const int Quick = 2, Sweeping = 3, Weighty = 4, Slowing = 5, Bleeding = 7, ShortBurst = 8, LongBurst = 9, Patient = 10;

    public override string ID => Row.ID.ToString();

    public override bool IsGun => EquipMgr.Instance.CheckCurWeaponIsGun();

    public override bool IsLoaded => Row.ID == HeroMgr.BareHands || EquipMgr.Instance.GetCurWeaponLeftUseTime() > 0;

    public override float Reach => Row.ST;

    public override float Interval => Math.Max(Row.A_SPD, Grip.PaceOf(Hero.grip));

    public override float ClipSpeed => Row.Effect == Quick ? Family.value : 1;

    public override int BurstShots => Row.Effect is ShortBurst or LongBurst ? Family.time : 0;

    private static WeaponInfo Row => HeroMgr.Instance.GetCurWeaponInfo()!;

    private static EffectInfo Family => WeaponConfig.Instance.GetEffectInfoById(Row.Effect)!;

    public override ObjectTemplate? Template(WeaponPart part) => Tools.Instance.FindWeaponPart(Row.ID, part, HeroMgr.Instance.WeaponLv);

    public override HitInfoData GetHitInfoData() => DrawHit(Hero.SceneObject);

    /// <inheritdoc cref="HeldWeapon.GetHitInfoData"/>
    public static HitInfoData DrawHit(SceneObject attacker)
    {
        var hit = new HitInfoData { attacker = attacker };
        if (Dice.Range(0f, 1f) >= Current.Hero.hitRate) return hit;

        hit.weaponID = Row.ID.ToString();
        hit.breaksThrough = Row.Effect is Weighty or Patient;
        hit.isCriticalHit = Dice.Range(0f, 1f) <= Current.Hero.critRate;
        hit.attackValue = hit.isCriticalHit ? Current.Hero.CritAttack : Current.Hero.Attack;
        return hit;
    }

    public override void Strike(SceneObject target, HitInfoData hit)
    {
        var victims = new Victims(GameLogicUtils.HIT_TYPE.BAD_MAN) { target };
        var actor = target.GetComponent<ActorBTObjectHolderBasic>();
        switch (Row.Effect)
        {
            case Bleeding when actor != null:
                hit = new HitInfoData
                {
                    attacker = Hero.SceneObject,
                    attackValue = Current.Hero.Attack,
                    isContinueHurt = true,
                    breaksThrough = true,
                    weaponID = ID,
                };
                // For some time, a share of this hit is repeated.
                actor.HitInfo = hit;
                break;
            case Slowing when actor != null:
                actor.SlowTick = Family.time;
                break;
            case Sweeping:
                victims.AddAlong(target.Transform.Position, Hero.Facing, Reach, most: 1 + (int)Family.value);
                break;
        }

        foreach (var victim in victims) Show(WeaponPart.Hit, victim.Transform.Position, Hero.Facing);
        victims.Hit(hit);
    }

    public override void DropWeaponDurabilityAndBullet(bool hasTarget)
    {
        if (HeroMgr.Instance.WeaponInHand is not { LeftUseTime: > 0 } weapon || !(IsGun || hasTarget)) return;

        EquipMgr.Instance.UseCurWeapon();
        if (WearBar.HasJustReddened(weapon.LeftUseTime, weapon.lastring))
            Hero.followNode.GetComponentBelow<ActorTipsBar>()!.TellOfWornWeapon();
    }
}
