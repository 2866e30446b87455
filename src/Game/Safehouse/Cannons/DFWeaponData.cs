namespace KeepTheLamp;

/// <summary>The values of a cannon, and what it has done in this defence night.</summary>
public sealed class DFWeaponData
{
    /// <summary>The number of its platform.</summary>
    public readonly int index;

    /// <summary>Its row in the table, from 1 on.</summary>
    public readonly int id;

    public readonly AmmunitionInfo config;
    public readonly int HP;
    public readonly int ATK;
    public readonly int maxBullet;
    public int damage;

    public DFWeaponData(int index, int id, int level)
    {
        (this.index, this.id, Level) = (index, id, level);
        config = DefendConfig.Instance.ammunition[id - 1];
        var strength = config.GrowthAt(level) + RoundMgr.Instance.GetSafeHouseUpValue();
        HP = Utile.RoundToInt(strength * config.HP);
        ATK = Utile.RoundToInt(strength * config.ATK);
        maxBullet = config.BulletsAt(level);
    }

    public int Level { get; }

    /// <summary>The damage of one shot, to which the house adds its firepower.</summary>
    public int ShotDamage => ATK + DFGameMgr.Instance.GetCurrentSafeInfo()!.ATK;
}
