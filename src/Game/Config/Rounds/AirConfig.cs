namespace KeepTheLamp;

/// <summary>Who comes to the airport when the runway hums, and when.</summary>
public sealed class AirConfig : TableReader<AirConfig>
{
    public AirInfo[] air_zombies = [];

    /// <summary>How many of those that count have to fall before the fight is won.</summary>
    public int BossCount { get; private set; }

    public void Initialize(string json)
    {
        Read("Air", json);

        // The table gives the number for one end of the runway. They come from both.
        foreach (var row in air_zombies) row.Appear_count *= 2;
        BossCount = air_zombies.Where(row => row.winfactor == 1).Sum(row => row.Appear_count);
    }

    public AirInfo GetAirInfoById(int id) => air_zombies[id - 1];

    public AirInfo[] GetAirInfos() => air_zombies;
}

public sealed class AirInfo
{
    [Unread] public int Air_ID;

    /// <summary>1 = the fight lasts until they are gone.</summary>
    public byte winfactor;

    /// <summary>The name of their template.</summary>
    public string zombies = "";

    /// <summary>Seconds after the start.</summary>
    public int Appear_time;

    public int Appear_count;

    /// <summary>Seconds until the next of their <see cref="round"/> groups.</summary>
    public float Appear_CD;
    public int round;

    /// <summary>Per cent more than in the street; only where it is 0, <c>weaken</c> takes some off.</summary>
    public int Streng_HP;
    public int Streng_ATK;
    public int weaken_HP;
    public int weaken_ATK;
}
