namespace KeepTheLamp;

public sealed class BagWeapon : BagEquipBase
{
    /// <summary>The row of the table by which a weapon's part of the hero's power is worked out.</summary>
    private const int WeaponPowerRow = 2;

    private int leftUseTime;

    public readonly WeaponInfo? config;

    public BagWeapon(Pb.BagEquip data) : base(data)
    {
        config = WeaponConfig.Instance.GetWeaponInfoById(id);
        if (config == null) return;

        (Slot, Quality, ChipId) = (EquipType.Weapon, config.level, config.makeId);
        // G_... is what each star or strengthening adds, M_... the last one that counts.
        (IsMaxStar, IsMaxIntensify) = (star >= config.M_star, intensify >= config.M_intensify);
        var bonusOfFamily = WeaponConfig.Instance.GetEffectInfoById(config.Effect)?.amend ?? 1;
        var growth = config.G_star * Math.Min(config.M_star, star) + (config.G_up * Math.Min(config.M_intensify, intensify) + bonusOfFamily);
        attack = Utile.RoundToInt(growth * config.ATK);
        lastring = leftUseTime = Utile.RoundToInt(config.END * (star * config.G_END + 1));
        fight = GSConfig.Instance.GetGSInfoById(WeaponPowerRow)?.Rate(config.level, intensify, star) ?? 0;
    }

    public override BagItemType Kind => BagItemType.Weapon;

    /// <summary>How many blows it still lasts. This is saved only on this machine.</summary>
    public int LeftUseTime
    {
        get => leftUseTime;
        set => leftUseTime = Math.Clamp(value, 0, lastring);
    }

    /// <summary>Repairs the weapon completely.</summary>
    public void ResetData()
    {
        leftUseTime = lastring;
        DelegateMgr.Instance.upHeroAtrributesNotify.Send(DelegateMgr.WearChanged);
    }
}
