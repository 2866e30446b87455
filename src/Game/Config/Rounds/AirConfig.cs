namespace KeepTheLamp;

/// <summary>The zombies of the airport fight, and when they come.</summary>
public sealed class AirConfig : TableReader<AirConfig>
{
    public AirInfo[] air_zombies = [];

    /// <summary>How many bosses have to be killed to win the fight.</summary>
    public int BossCount { get; private set; }

    public void Initialize(string json)
    {
        Read("Air", json);

        // The table gives the number for one end of the runway. The zombies come from both.
        foreach (var row in air_zombies) row.Appear_count *= 2;
        BossCount = air_zombies.Where(row => row.winfactor == 1).Sum(row => row.Appear_count);
    }

    public AirInfo GetAirInfoById(int id) => air_zombies[id - 1];

    public AirInfo[] GetAirInfos() => air_zombies;
}

public sealed class AirInfo
{
    [Unread] public int Air_ID;

    /// <summary>1: they have to be killed to win the fight.</summary>
    public byte winfactor;

    /// <summary>The name of their template.</summary>
    public string zombies = "";

    /// <summary>How many seconds after the start they come.</summary>
    public int Appear_time;

    public int Appear_count;

    /// <summary>Seconds until the next of their <see cref="round"/> groups.</summary>
    public float Appear_CD;
    public int round;

    /// <summary>How much more health than usual they have, in percent. Where this is 0, <c>weaken</c> says how much less.</summary>
    public int Streng_HP;
    public int Streng_ATK;
    public int weaken_HP;
    public int weaken_ATK;
}
