namespace KeepTheLamp;

/// <summary>Which city the player is in. The server keeps it; each later one is harder.</summary>
public sealed class RoundMgr : Singleton<RoundMgr>
{
    public const int NoCity = -1;

    // What is asked of a zombie of the airport
    public const int AirBlood = 0;
    public const int AirAttack = 1;

    // Rows of the table
    private const int MoreAttack = 1;
    private const int StrongerCannons = 2;
    private const int StrongerZombies = 3;
    private const int MoreZombiesAtLevel1 = 4;
    private const int FewerBuildings = 9;
    private const int StrongerAirport = 12;

    public RoundInfo CurRoundInfo { get; } = new();

    /// <summary>The cities that were left by plane.</summary>
    public Dictionary<int, RoundInfo> FinishRoundInfo { get; } = [];

    /// <summary>What is picked on the chart.</summary>
    public int ChoiceMapId { get; set; } = NoCity;

    /// <summary>A city that was won stays the current one until the plane lands in the next.</summary>
    public int GetCurRoundID() => CurRoundInfo.roundId - (GameVariable.FinishGame ? 1 : 0);

    /// <summary>The last city of the journey.</summary>
    public bool IsFinalMap() => GetCurRoundID() >= 1 && GetCurRoundID() % GameVariable.RoundCountOneMaps == 0 && CurRoundInfo.mapId != 0;

    /// <summary>The server knows that the runway is lit: nobody hunts the hero any more, and he goes home.</summary>
    public void HandlerFinish()
    {
        VoManger.instance.blackBoard.isDuringFinalFight = false;
        Current.Map.bossList.Clear();
        Tools.Instance.EnterSafeHouse();
    }

    /// <summary>What the survivor has learned to hit harder in the cities before.</summary>
    public int GetPlayerUpValue() => RoundConfig.Instance.GetRoundValueById(MoreAttack).Value_increasing * (GetCurRoundID() - 1);

    /// <summary>The share by which cannons are stronger than in the first city.</summary>
    public float GetSafeHouseUpValue() => Growth(StrongerCannons);

    /// <summary>How many times tougher the dead are than in the first city.</summary>
    public float GetZombiesUpValue() => 1 + Growth(StrongerZombies);

    /// <summary>What a building of this level may spend on zombies, more than in the first city.</summary>
    public int GetZombiesUpCountByLv(int lv)
    {
        var row = RoundConfig.Instance.GetRoundValueById(MoreZombiesAtLevel1 + (lv is 2 or 3 ? lv - 1 : 0));
        return Math.Min(row.Value_limit, FinishRoundInfo.Count * row.Value_increasing);
    }

    public float GetAirPortStrength() => 1 + Growth(StrongerAirport);

    /// <param name="pType"><see cref="AirBlood"/> or <see cref="AirAttack"/>.</param>
    public float GetAirPropertyPercent(int id, int pType)
    {
        var row = AirConfig.Instance.GetAirInfoById(id);
        var (more, less) = pType == AirBlood ? (row.Streng_HP, row.weaken_HP) : (row.Streng_ATK, row.weaken_ATK);
        return GetAirPortStrength() + (more >= 1 ? more : -less) * 0.01f;
    }

    /// <summary>What the server says of the journey takes the place of what was known.</summary>
    public void OnRoundsRet(Pb.FrequencyResponse answer)
    {
        // A server that names no city has nothing to say.
        if (answer.CurRoundInfo is not { } current) return;

        CurRoundInfo.SetData(current.MapId, current.RoundId);
        FinishRoundInfo.Clear();
        if (current.RoundId > 1 && current.RoundId % GameVariable.RoundCountOneMaps == 1 && current.MapId != 0)
        {
            // The last city of all is won: the journey starts over.
            GameVariable.FinishGame = true;
            return;
        }
        foreach (var finished in answer.FinishInfo)
        {
            var city = new RoundInfo();
            city.SetData(finished.MapId, finished.RoundId);
            FinishRoundInfo[finished.MapId] = city;
            GameVariable.FinishGame |= finished.MapId == current.MapId;
        }
    }

    /// <summary>How many buildings of a new city stand no more.</summary>
    public int GetDownRoomCount()
    {
        var row = RoundConfig.Instance.GetRoundValueById(FewerBuildings);
        return Math.Min(row.Value_limit, FinishRoundInfo.Count * row.Value_decreasing);
    }

    private float Growth(int row) => RoundConfig.Instance.GetRoundValueById(row).Value_percent * (GetCurRoundID() - 1) * 0.01f;
}
