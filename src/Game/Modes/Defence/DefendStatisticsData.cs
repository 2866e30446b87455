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

    public int CheckPointIndex;

    public void Reset()
    {
        TotalDamage = KillCount = TotalZombie = houseLv = CheckPointIndex = 0;
        houseBroke = 0;
    }
}
