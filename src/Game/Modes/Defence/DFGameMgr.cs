namespace KeepTheLamp;

/// <summary>The defence night that is being fought.</summary>
public sealed partial class DFGameMgr : SingletonComponent<DFGameMgr>
{
    /// <summary>From 1 on.</summary>
    public int CheckPointIndex = 2;

    /// <summary>The level of the house, from 1 on.</summary>
    public int DFHouseID { get; set; } = 1;

    /// <summary>The left end of what is defended, its right end and its top.</summary>
    public Vector2[] RangePos { get; set; } = new Vector2[3];

    /// <summary>Start and end of four paths.</summary>
    public Vector2[] PatrolRange { get; } = new Vector2[8];

    public SafeZoneInfo? GetCurrentSafeInfo() => DefendConfig.Instance.GetSafeZoneInfo(DFHouseID);

    public DFCheckPointInfo? GetCurCheckPointInfo() => DefendConfig.Instance.GetDFCheckPointInfo(CheckPointIndex);
}
