namespace KeepTheLamp;

/// <summary>The defence night that is being fought.</summary>
public sealed partial class DFGameMgr : SingletonComponent<DFGameMgr>
{
    /// <summary>The number of the night, from 1 on. It is set before each night, so the first value means nothing.</summary>
    public int CheckPointIndex = 2;

    /// <summary>The level of the house, from 1 on.</summary>
    public int DFHouseID { get; set; } = 1;

    /// <summary>The left end of the defended house, its right end and its top.</summary>
    public Vector2[] RangePos { get; set; } = new Vector2[3];

    /// <summary>The starts and ends of four paths on which zombies walk to and fro.</summary>
    public Vector2[] PatrolRange { get; } = new Vector2[8];

    public SafeZoneInfo? GetCurrentSafeInfo() => DefendConfig.Instance.GetSafeZoneInfo(DFHouseID);

    public DFCheckPointInfo? GetCurCheckPointInfo() => DefendConfig.Instance.GetDFCheckPointInfo(CheckPointIndex);

    /// <summary>The places of the cannons, by the number of their platform.</summary>
    public Dictionary<int, Transform> PlatForms { get; } = [];

    public void UpdatePlatFormInfo(int index, Transform platform) => PlatForms[index] = platform;

    /// <summary>Begins a night. The house has been made already.</summary>
    public void OnDefendSceneAwake()
    {
        defendStatisticsData.Reset();
        CurWave = ZombieLeft = WaveCountDown = 0;
        IsFinish = IsWin = UpdateZombieFinish = tour.IsUnderWay = false;
        SaveHousePoolHp = GetCurrentSafeInfo()!.Pool_HP;
        armfuls.Clear();
    }

    /// <summary>Forgets everything that belongs to the scene.</summary>
    public void Clear()
    {
        StopRoutines();
        Tools.Instance.ClearSlowMotion();
        lastId = 0;
        zombieList.Clear();
        sceneStuffs.Clear();
        intruders.Clear();
        patrolInHouseZombies.Clear();
        PlatForms.Clear();
        weaponDict.Clear();
        allChestList.Clear();
        tour.Places.Clear();
    }

    private static void Announce(DefendUIUpdateType change) => DelegateMgr.Instance.onDefendInfoUpdate.Send(change);
}
