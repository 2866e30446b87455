namespace KeepTheLamp;

/// <summary>The defence night that is being fought.</summary>
public sealed partial class DFGameMgr : SingletonComponent<DFGameMgr>
{
    /// <summary>From 1 on.</summary>
    public int CheckPointIndex = 2;

    /// <summary>The level of the house, from 1 on.</summary>
    public int DFHouseID { get; set; } = 1;

    public DFCheckPointInfo? GetCurCheckPointInfo() => DefendConfig.Instance.GetDFCheckPointInfo(CheckPointIndex);
}
