namespace KeepTheLamp;

/// <summary>How a defence night went.</summary>
public sealed class DefendStatisticsData
{
    public long TotalDamage;
    public int KillCount;
    public int TotalZombie;
    public int houseLv;

    /// <summary>The share of the house that still stands, from 0 to 1.</summary>
    public float houseBroke;

    /// <summary>The cannon that did the most harm; none where there were no cannons.</summary>
    public DFWeaponData? MVPWeapon;

    public int CheckPointIndex;

    public void Reset()
    {
        TotalDamage = KillCount = TotalZombie = houseLv = CheckPointIndex = 0;
        (houseBroke, MVPWeapon) = (0, null);
    }
}
