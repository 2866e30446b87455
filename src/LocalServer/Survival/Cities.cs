using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// The journey from city to city. A lit city raises the round at once, but the player stays until he has chosen the next.
/// After the last city the journey starts over at the first.
/// </summary>
internal sealed class Cities : Topic
{
    public int city;
    public int round = 1;

    /// <summary>The cities of this journey that are lit, with the round in which they were.</summary>
    public Dictionary<int, int> lit = [];

    private static int Count => RoundConfig.Instance.Round_name.Length;

    /// <summary>Whether all cities are lit, so that the next flight begins a new journey.</summary>
    private bool StartsOver => round > 1 && round % Count == 1;

    [Answers(GameConst.FrequencyRequest)]
    private FrequencyResponse Show(FrequencyRequest _) => new()
    {
        CurRoundInfo = new Pb.RoundInfo { MapId = city, RoundId = round },
        FinishInfo = { lit.Select(one => new Pb.RoundInfo { MapId = one.Key, RoundId = one.Value }) },
    };

    [Answers(GameConst.FinishAirportRequest)]
    private FinishAirportResponse Light(FinishAirportRequest _)
    {
        // The game reports a city again when the first answer got lost. The reward isn't given twice.
        if (lit.ContainsKey(city)) return new FinishAirportResponse();

        var purse = The<Purse>();
        purse.Add(MoneyKind.Coins, RoundConfig.Instance.GetGainCupByRound(round));
        purse.Add(MoneyKind.Prestige, RoundConfig.Instance.GetGainPrestigeByRound(round));
        lit[city] = round++;
        return new FinishAirportResponse();
    }

    [Answers(GameConst.EnterNextRoundRequest)]
    private EnterNextRoundResponse FlyOn(EnterNextRoundRequest request)
    {
        if (!lit.ContainsKey(city)) throw new Refusal(ServerError.CityStillDark);
        if (request.MapId < 0 || request.MapId >= Count || StartsOver && request.MapId != 0) throw new Refusal(ServerError.StageLocked);
        if (!StartsOver && lit.ContainsKey(request.MapId)) throw new Refusal(ServerError.CityAlreadyLit);

        if (StartsOver) lit.Clear();
        city = request.MapId;
        return new EnterNextRoundResponse();
    }
}
