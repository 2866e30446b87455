namespace KeepTheLamp;

/// <summary>The figures for the result of a defence night.</summary>
public sealed class DefendStatisticsData
{
    public long TotalDamage;
    public int KillCount;
    public int TotalZombie;
    public int houseLv;

    /// <summary>The remaining share of the house's health, from 0 to 1.</summary>
    public float houseBroke;

    /// <summary>The cannon that did the most damage; null without cannons.</summary>
    public DFWeaponData? MVPWeapon;

    public int CheckPointIndex;

    public void Reset()
    {
        TotalDamage = KillCount = TotalZombie = houseLv = CheckPointIndex = 0;
        (houseBroke, MVPWeapon) = (0, null);
    }
}
