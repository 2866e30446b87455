using Pb;

namespace KeepTheLamp;

// What the game asks its server about cities, the airport and defence nights.
public sealed partial class ServerDataMgr
{
    public void OnFrequencyRequest(IfLost ifLost = IfLost.TellPlayer) => Ask(
        GameConst.FrequencyRequest, new FrequencyRequest(), FrequencyResponse.Parser, answer =>
        {
            RoundMgr.Instance.OnRoundsRet(answer);
            DelegateMgr.Instance.gotoNewRoundMap.Send();
            OnSkillDataRequest();
            OnUploadBaseAtkRequest();
        }, showLoading: false, ifLost: ifLost);

    public void OnFinishAirportRequest(Action<int>? refused = null)
    {
        var request = new FinishAirportRequest
        {
            MapId = RoundMgr.Instance.CurRoundInfo.mapId,
            Totalround = GameVariable.RoundCountOneMaps,
            Award = { AwardOf(MoneyType.Coins, RoundConfig.Cups), AwardOf(MoneyType.Prestige, RoundConfig.Prestige) },
        };
        Ask(GameConst.FinishAirportRequest, request, FinishAirportResponse.Parser, _ => OnFinishAirportResponse(),
            showLoading: false, refused, ifLost: IfLost.AskPlayer);
    }

    /// <param name="mapId">The city that the plane goes to.</param>
    public void OnEnterNextRoundRequest(int mapId, Action? refused = null) => Ask(
        GameConst.EnterNextRoundRequest, new EnterNextRoundRequest { MapId = mapId }, EnterNextRoundResponse.Parser, _ => FlyOn(),
        showLoading: false, code => FlyOnIfGranted(mapId, code, refused), ifLost: IfLost.AskPlayer, tellsRefusal: false);

    public void OnDefendPassRequest() => Ask(
        GameConst.DefendPassRequest, new DefendPassRequest(), DefendPassResponse.Parser,
        answer => Current.Run.SetPass((int)answer.Pass + 1));

    /// <param name="booked">Called when the server knows of the victory. The reward can only be requested then.</param>
    public void OnDefendWinRequest(int pass, Action? booked = null) => Ask(
        GameConst.DefendWinRequest, new DefendWinRequest { Pass = (uint)pass }, DefendWinResponse.Parser, _ => booked?.Invoke(),
        ifLost: IfLost.AskPlayer);

    /// <summary>
    /// When the first answer got lost, a server that remembers none refuses the second request: the player is in the new city already.
    /// </summary>
    private void FlyOnIfGranted(int mapId, int refusal, Action? refused) => Ask(
        GameConst.FrequencyRequest, new FrequencyRequest(), FrequencyResponse.Parser, answer =>
        {
            if (answer.CurRoundInfo?.MapId == mapId && RoundMgr.Instance.CurRoundInfo.mapId != mapId)
            {
                FlyOn();
                return;
            }
            NetworkNotices.ShowRefusal(refusal);
            refused?.Invoke();
        }, showLoading: false, _ => refused?.Invoke(), ifLost: IfLost.AskPlayer);

    private void FlyOn()
    {
        // Marks the run as one of a city that is left behind, even if it was begun after the victory.
        Current.Run.wonRound = RoundMgr.Instance.GetCurRoundID();
        OnFrequencyRequest(IfLost.AskPlayer);
    }

    private static RoundAward AwardOf(int money, int rowId)
    {
        var row = RoundConfig.Instance.GetRoundValueById(rowId);
        return new RoundAward
        {
            MoneyType = money, Begain = (uint)row.Value_begin, Increasing = (uint)row.Value_increasing, Limit = (uint)row.Value_limit,
        };
    }

    private void OnFinishAirportResponse()
    {
        var round = RoundMgr.Instance.CurRoundInfo.roundId;
        Current.Account.coins += RoundConfig.Instance.GetGainCupByRound(round);
        Current.Hero.prestigeCoin += RoundConfig.Instance.GetGainPrestigeByRound(round);
        OnFrequencyRequest(IfLost.AskPlayer);
        RoundMgr.Instance.HandlerFinish();
    }
}
