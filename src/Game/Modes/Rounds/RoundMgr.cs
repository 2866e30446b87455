namespace KeepTheLamp;

/// <summary>Which city the player is in. The server keeps it; each later one is harder.</summary>
public sealed class RoundMgr : Singleton<RoundMgr>
{
    private const int MoreAttack = 1;
    private const int FewerBuildings = 9;

    public RoundInfo CurRoundInfo { get; } = new();

    /// <summary>The cities that were left by plane.</summary>
    public Dictionary<int, RoundInfo> FinishRoundInfo { get; } = [];

    /// <summary>A city that was won stays the current one until the plane lands in the next.</summary>
    public int GetCurRoundID() => CurRoundInfo.roundId - (GameVariable.FinishGame ? 1 : 0);

    /// <summary>What the survivor has learned to hit harder in the cities before.</summary>
    public int GetPlayerUpValue() => RoundConfig.Instance.GetRoundValueById(MoreAttack).Value_increasing * (GetCurRoundID() - 1);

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
}
