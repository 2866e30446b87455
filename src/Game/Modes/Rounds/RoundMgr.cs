namespace KeepTheLamp;

/// <summary>Knows in which city the player is, and how much harder it is than the first. The server keeps the city.</summary>
public sealed class RoundMgr : Singleton<RoundMgr>
{
    public const int NoCity = -1;

    // The values that GetAirPropertyPercent can be asked for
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

    /// <summary>The cities that are won, by their number on the pilot's map.</summary>
    public Dictionary<int, RoundInfo> FinishRoundInfo { get; } = [];

    /// <summary>The city that is chosen on the pilot's map.</summary>
    public int ChoiceMapId { get; set; } = NoCity;

    /// <summary>The number of the round. A won city counts as the present one until the plane lands in the next.</summary>
    public int GetCurRoundID() => CurRoundInfo.roundId - (GameVariable.FinishGame ? 1 : 0);

    /// <summary>Whether this is the last city of the journey. After it the journey begins again with the city 0.</summary>
    public bool IsFinalMap() => GetCurRoundID() >= 1 && GetCurRoundID() % GameVariable.RoundCountOneMaps == 0 && CurRoundInfo.mapId != 0;

    /// <summary>Called when the server has noted the victory: the bosses stop chasing the hero, and he is put at home.</summary>
    public void HandlerFinish()
    {
        VoManger.instance.blackBoard.isDuringFinalFight = false;
        Current.Map.bossList.Clear();
        Tools.Instance.EnterSafeHouse();
    }

    /// <summary>How much more damage the hero does than in the first city.</summary>
    public int GetPlayerUpValue() => RoundConfig.Instance.GetRoundValueById(MoreAttack).Value_increasing * (GetCurRoundID() - 1);

    /// <summary>By which share the cannons are stronger than in the first city.</summary>
    public float GetSafeHouseUpValue() => Growth(StrongerCannons);

    /// <summary>The factor for the zombies' health, compared with the first city.</summary>
    public float GetZombiesUpValue() => 1 + Growth(StrongerZombies);

    /// <summary>How much larger the zombie budget of a building of this level is than in the first city.</summary>
    public int GetZombiesUpCountByLv(int lv)
    {
        // The rows for the levels 2 and 3 follow that for level 1.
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

    /// <summary>Takes over the journey as the server has sent it.</summary>
    public void OnRoundsRet(Pb.FrequencyResponse answer)
    {
        // An answer without a city changes nothing.
        if (answer.CurRoundInfo is not { } current) return;

        CurRoundInfo.SetData(current.MapId, current.RoundId);
        FinishRoundInfo.Clear();
        if (current.RoundId > 1 && current.RoundId % GameVariable.RoundCountOneMaps == 1 && current.MapId != 0)
        {
            // The last city is won, and the journey starts again.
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

    /// <summary>How many buildings fewer than usual a new city has.</summary>
    public int GetDownRoomCount()
    {
        var row = RoundConfig.Instance.GetRoundValueById(FewerBuildings);
        return Math.Min(row.Value_limit, FinishRoundInfo.Count * row.Value_decreasing);
    }

    private float Growth(int row) => RoundConfig.Instance.GetRoundValueById(row).Value_percent * (GetCurRoundID() - 1) * 0.01f;
}
