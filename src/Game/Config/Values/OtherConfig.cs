namespace KeepTheLamp;

/// <summary>More tuning numbers by place, some of them for <see cref="GameVariable"/>, and thanks for filling in forms.</summary>
public sealed class OtherConfig : TableReader<OtherConfig>
{
    public OtherInfo[] other = [];
    public OtherAward[] otheraward = [];

    private Dictionary<string, OtherAward> awardDic = [];

    /// <summary>How many of the dead one shell hits at most.</summary>
    public int ShotGunLimit { get; private set; } = 3;

    public void Initialize(string json)
    {
        Read("Other", json);

        GameVariable.AttackInterval = Needed(1);
        GameVariable.AdUpdateInterval = Needed(2);
        GameVariable.CameraMainSize = Needed(3);
        GameVariable.CameraMinSize = Needed(4);
        GameVariable.CameraChangeSize = Needed(5);
        GameVariable.OpenAuthenUITime = Needed(8);
        GameVariable.RealSafeHouseLv = (int)Needed(9);
        GameVariable.UIOpenMusicVolum = Needed(13);

        awardDic = otheraward.ToDictionary(award => award.ID);
        ShotGunLimit = (int)(GetOtherInfo(16)?.value ?? 3);
    }

    public OtherInfo? GetOtherInfo(int id)
    {
        if (id > 0 && id <= other.Length) return other[id - 1];

        Log.Info($"=====GetOtherInfo====id==={id}");
        return null;
    }

    public OtherAward? GetOtherAward(string id)
    {
        if (awardDic.TryGetValue(id, out var award)) return award;

        Log.Info($"========GetOtherAward=========no award {id}");
        return null;
    }

    public int GetShotGunLimit() => ShotGunLimit;

    private float Needed(int id) =>
        GetOtherInfo(id)?.value ?? throw new FormatException($"Other: the game can't do without row {id}");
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
