namespace KeepTheLamp;

/// <summary>More tuning numbers by place, some of them for <see cref="GameVariable"/>, and the presents for filling in forms.</summary>
public sealed class OtherConfig : TableReader<OtherConfig>
{
    private const int ShotGunLimitRow = 16;

    public OtherInfo[] other = [];
    public OtherAward[] otheraward = [];

    private Dictionary<string, OtherAward> awards = [];

    /// <summary>How many zombies one shot of a shotgun can hit.</summary>
    public int ShotGunLimit { get; private set; } = 3;

    public void Initialize(string json)
    {
        Read("Other", json);

        GameVariable.AttackInterval = Needed(row: 1);
        GameVariable.AdUpdateInterval = Needed(row: 2);
        GameVariable.CameraMainSize = Needed(row: 3);
        GameVariable.CameraMinSize = Needed(row: 4);
        GameVariable.CameraChangeSize = Needed(row: 5);
        GameVariable.OpenAuthenUITime = Needed(row: 8);
        GameVariable.RealSafeHouseLv = (int)Needed(row: 9);
        GameVariable.UIOpenMusicVolum = Needed(row: 13);

        awards = otheraward.ToDictionary(award => award.ID);
        ShotGunLimit = (int)(GetOtherInfo(ShotGunLimitRow)?.value ?? 3);
    }

    public OtherInfo? GetOtherInfo(int id)
    {
        if (id > 0 && id <= other.Length) return other[id - 1];

        Log.Info($"=====GetOtherInfo====id==={id}");
        return null;
    }

    public OtherAward? GetOtherAward(string id)
    {
        if (awards.TryGetValue(id, out var award)) return award;

        Log.Info($"========GetOtherAward=========no award {id}");
        return null;
    }

    /// <param name="index">0 for the survival game, 1 for the story mode.</param>
    /// <returns>Null when there is no present.</returns>
    public OtherAward? GetThanksForIdentity(int index) => GetOtherAward(index == 1 ? "S1" : "S2") is { Switch: not 1 } award ? award : null;

    public int GetShotGunLimit() => ShotGunLimit;

    private float Needed(int row) =>
        GetOtherInfo(row)?.value ?? throw new FormatException($"Other: the game can't do without row {row}");
}

public sealed class OtherInfo
{
    public int ID;
    public float value;
}

public sealed class OtherAward
{
    public string ID = "";
    public OtherAwardInfo[] value = [];

    /// <summary>1 = not given any more.</summary>
    public short Switch;
}

public sealed class OtherAwardInfo
{
    public int type;
    public string id = "";
    public int count;
}
