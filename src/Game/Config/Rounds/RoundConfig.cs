namespace KeepTheLamp;

/// <summary>The cities in the order of the route, and how much harder each next one is.</summary>
public sealed class RoundConfig : TableReader<RoundConfig>
{
    // Rows of the table
    public const int Cups = 10;
    public const int Prestige = 11;
    private const int ChestWeight = 7;

    public RoundCityInfo[] Round_name = [];
    public RoundValue[] Round_value = [];

    public void Initialize(string json)
    {
        Read("Round", json);
        GameVariable.RoundCountOneMaps = Round_name.Length;
    }

    public RoundValue GetRoundValueById(int id) => Round_value[id - 1];

    public RoundCityInfo GetRoundCityInfo(int mapId) => Round_name[mapId];

    public RoundValue GetRoundChestWeightCfg() => GetRoundValueById(ChestWeight);

    public int GetGainCupByRound(int finishRoundId) => Reward(GetRoundValueById(Cups), finishRoundId);

    public int GetGainPrestigeByRound(int finishRoundId) => Reward(GetRoundValueById(Prestige), finishRoundId);

    private static int Reward(RoundValue row, int round) =>
        Math.Min(row.Value_begin + row.Value_increasing * (round - 1), row.Value_limit);
}

public sealed class RoundCityInfo
{
    [Unread] public short Round_ID;
    public string City_name { get => Phrases.Say(field); set; } = "";
    [Unread] public short City_map;
    [Unread] public short City_location;
    [Unread] public short showDay;
}

/// <summary>
/// A number that changes from city to city: where it begins, how much each city adds or takes away, or by how many percent it grows, and
/// its limit. A row uses only what it needs.
/// </summary>
public sealed class RoundValue
{
    [Unread] public short Value_ID;
    public short Value_begin;
    public short Value_increasing;
    public short Value_decreasing;
    public short Value_percent;
    public short Value_limit;
}
