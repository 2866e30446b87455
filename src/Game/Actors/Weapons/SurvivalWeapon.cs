namespace KeepTheLamp;

/// <summary>
/// The rules for weapons of the survival game. They are for the weapon with which the present command began. Ammunition comes from the bag.
/// </summary>
public sealed class SurvivalWeapon(PlayerObjectHolder hero) : HeldWeapon(hero)
{
    public const int ShotsOfBurst = 2;

    /// <summary>How far from the hero the dust of a blow without a target appears, at least.</summary>
    private const float ArmsLength = 1.4f;

    /// <summary>The second hero, whose own pistol never wears out.</summary>
    private const string CaringHero = "PlayerCharacter_1";

    /// <summary>Heavy weapons, which make a sound when they hit the floor.</summary>
    private static readonly string[] ringing = [ItemIds.StreetLamp, ItemIds.NoonBell];

    public override string ID => Meta.Name;

    public override bool IsGun => Meta.isShootBullet;

    public override bool IsLoaded => !IsGun || (Command.weaponVo is { durability: > 0 } && (SuitBullets != null || Rounds != null));

    public override float Reach => PoweredSuit?.ATK_range ?? Command.weaponRangeMultiple * Meta.attackRange;

    public override float Interval => PoweredSuit?.atkCD ?? IntervalOf(Meta);

    public override float ClipSpeed => SpeedOf(Meta);

    public override int BurstShots => IsAutomatic(ID) ? ShotsOfBurst : 0;

    public override float Recoil => Meta.recoil;

    /// <summary>The power suit, if the hero wears it and has no weapon: then the suit attacks.</summary>
    public MKInfo? PoweredSuit =>
        Command.weaponVo == null && IronmanMgr.Instance.CheckCanPlayIronAtt() ? IronmanMgr.Instance.GetCurMKInfo() : null;

    /// <summary>The ammunition of the power suit, which any gun uses before that in the bag; null if the hero has none.</summary>
    private static IronPowerVo? SuitBullets =>
        VoManger.instance.ironManVo.GetBulletVoByCharactor(IronmanMgr.Instance.GetCurIronIndex()) is { CurPower: > 0 } store ? store : null;

    private PlayerCommandArgBD Command => Hero.CurrentCommand!;

    private MetaWeaponInfo Meta => Command.weaponMeta!;

    /// <summary>The ammunition in the bag. That from the airport fight is used first.</summary>
    private ItemVo? Rounds => Current.Player.GetBagNoDurabilityItemVoByMetaID(Meta.bulletMetaID, fromScene: ItemVo.FromAirport)
        ?? Current.Player.GetBagNoDurabilityItemVoByMetaID(Meta.bulletMetaID, fromScene: ItemVo.FromCity);

    /// <summary>How far around the target the blow hits other enemies.</summary>
    private float Sweep => Command.weaponReformLv == 0 ? Meta.HitRange
        : ReformConfig.Instance.GetArmReformInfoByMetaId(ID)?.HitRange.Take(Command.weaponReformLv).LastOrDefault() ?? 0;

    public static bool IsAutomatic(string metaID) => ItemIds.AutomaticGuns.Contains(metaID);

    /// <summary>The damage of the hero's blow or shot, unless it is critical.</summary>
    /// <param name="multiple">The factor by which rebuilding has made the weapon better.</param>
    public static int DamageOf(MetaWeaponInfo weapon, float multiple) =>
        Floor(Current.Vitals.baseAttackPercent / 100f * Floor(multiple * weapon.attackValue))
        + Current.Player.UpAttackValue + RoundMgr.Instance.GetPlayerUpValue();

    public static float CriticalChanceOf(MetaWeaponInfo weapon, float multiple) =>
        multiple * weapon.criticalRate + Current.Run.skillCriticalRate * 0.01f;

    /// <summary>Seconds from one blow or shot to the next.</summary>
    public static float IntervalOf(MetaWeaponInfo weapon) => weapon.coolDown / SpeedOf(weapon);

    /// <summary>
    /// Decides at random whether an attack misses. In the table, missRate is the chance to hit. Without stamina, the hero misses far more
    /// often.
    /// </summary>
    public static bool Misses(MetaWeaponInfo weapon) =>
        Dice.Range(0f, 1f) >= weapon.missRate - (Current.Vitals.currentEnergy == 0 ? GlobalConfig.NO_ENERGY_DROP_MISS_RATE : 0);

    public override ObjectTemplate? Template(WeaponPart part) => Tools.Instance.CreateWeaponOld(Meta, part, Command.weaponReformLv);

    public override HitInfoData GetHitInfoData()
    {
        var hit = new HitInfoData { attacker = Hero.SceneObject };
        if (Misses(Meta)) return hit;

        var damage = DamageOf(Meta, Command.weaponATKMultiple);
        hit.weaponID = ID;
        hit.isCriticalHit = Dice.Range(0f, 1f) <= CriticalChanceOf(Meta, Command.weaponCriticalMultiple);
        hit.attackValue = hit.isCriticalHit ? Floor(damage * GlobalConfig.CRITICAL_HIT_PERCENT) : damage;
        return hit;
    }

    public override void Strike(SceneObject target, HitInfoData hit)
    {
        if (PoweredSuit != null)
        {
            IronmanMgr.Instance.PlayBulletEffect(Hero, target, hit);
            return;
        }

        var place = target.Transform.Position;
        Show(WeaponPart.Hit, place, Hero.Facing);

        var victims = new Victims(GameLogicUtils.HIT_TYPE.BAD_MAN) { target };
        if (Sweep > 0) victims.AddAround(place, Sweep / 2);
        victims.Hit(hit);
    }

    public override void StrikeAir()
    {
        if (PoweredSuit != null) IronmanMgr.Instance.PlayBulletEffect(Hero, target: null, new HitInfoData());
        if (Command.weaponVo == null) return;

        var place = Hero.Transform.Position + Hero.Facing * Math.Max(Meta.attackRange / 2, ArmsLength);
        Show(WeaponPart.Hit, place, Hero.Facing);
        if (ringing.Contains(ID)) SoundManger.instance.PlayFXbyWeaponId(ID, place, isHit: true, metal: 0);
    }

    public override void DropWeaponDurabilityAndBullet(bool hasTarget)
    {
        if (Command.weaponVo is not { durability: > 0 } weapon) return;

        if ((hasTarget || IsGun) && !(ID == ItemIds.RedGirlsPistol && Hero.SceneObject.Name == CaringHero))
            Current.Player.SubItemDurability(weapon);
        if (weapon.durability <= 0) TellOfBreak();
        if (!IsGun) return;

        if (SuitBullets is { } store) store.SubPower(IronManVo.GetWeaponCostPower(Meta.bulletMetaID));
        else Current.Player.SubItemVoNumInBag(Rounds, 1);
    }

    private void TellOfBreak()
    {
        SoundManger.instance.PlayFX(SoundManger.FX.FenJie, loop: false);
        Hero.followNode.GetComponentBelow<ActorTipsBar>()!.TellOfBrokenWeapon();
    }

    private static float SpeedOf(MetaWeaponInfo weapon) => weapon.isShootBullet ? 1 : PlayerObjectHolder.MeleeSpeed;

    private static int Floor(float value) => (int)MathF.Floor(value);
}
