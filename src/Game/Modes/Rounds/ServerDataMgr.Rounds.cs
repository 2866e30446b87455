using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnFrequencyRequest() => Ask(
        GameConst.FrequencyRequest, new FrequencyRequest(), FrequencyResponse.Parser, answer =>
        {
            RoundMgr.Instance.OnRoundsRet(answer);
            DelegateMgr.Instance.gotoNewRoundMap?.Invoke();
            OnSkillDataRequest();
            OnUploadBaseAtkRequest();
        }, showLoading: false);

    /// <param name="mapId">The city that the plane goes to.</param>
    public void OnEnterNextRoundRequest(int mapId) => Ask(
        GameConst.EnterNextRoundRequest, new EnterNextRoundRequest { MapId = mapId }, EnterNextRoundResponse.Parser,
        _ => OnFrequencyRequest(), showLoading: false);

    public void OnDefendPassRequest() => Ask(
        GameConst.DefendPassRequest, new DefendPassRequest(), DefendPassResponse.Parser,
        answer => VoManger.instance.gameVo.SetPass((int)answer.Pass + 1));

    public void OnDefendWinRequest(int pass) =>
        Ask(GameConst.DefendWinRequest, new DefendWinRequest { Pass = (uint)pass }, DefendWinResponse.Parser);
}
