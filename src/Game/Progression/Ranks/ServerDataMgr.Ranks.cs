using Pb;

namespace KeepTheLamp;

// What the game asks its server about rankings.
public sealed partial class ServerDataMgr
{
    /// <summary>Requests a ranking. The player's present values are sent first.</summary>
    public void OnRankListRequest(int typeID)
    {
        if (Current.Run.isValidData) OnUploadPlayerDataRequest();
        Ask(GameConst.RankListRequest, new RankListRequest { RankID = typeID },
            RankListResponse.Parser, RankDataMgr.Instance.SetRankData, showLoading: false);
    }

    /// <summary>The older list of the story mode. Nothing shows it, so only a refusal is noticed.</summary>
    public void OnRpgRankListRequest(int rankType) =>
        Ask(GameConst.RpgRankListRequest, new RpgRankListRequest { RankType = rankType }, RpgRankListResponse.Parser);

    public void OnSinglePlayerInfoRequest(string uuid) => Ask(
        GameConst.SinglePlayerInfoRequest, new SinglePlayerInfoRequest { PlayerUuid = uuid },
        SinglePlayerInfoResponse.Parser, OnSinglePlayerInfoResponse);

    /// <summary>Sends the player's values for the rankings. A player without a name isn't ranked.</summary>
    public void OnUploadPlayerDataRequest()
    {
        if (Current.Hero.playerName == "") return;
        var request = new UploadPlayerDataRequest { PlayerData = RankDataMgr.Instance.GetPlayerGameData() };
        Ask(GameConst.UploadPlayerDataRequest, request, UploadPlayerResponse.Parser);
    }

    public void OnUploadBaseAtkRequest() => Ask(
        GameConst.UploadBaseAtkRequest, new UploadBaseAtkRequest { BaseAtk = (uint)RankDataMgr.Instance.GetPlayerBaseAttack() },
        UploadBaseAtkResponse.Parser, showLoading: false);

    private static void OnSinglePlayerInfoResponse(SinglePlayerInfoResponse answer)
    {
        if (answer.PlayerData is { Hp: > 0 } player) UIMgr.Instance.Open<PlayerGameInfoUI>().SetPlayerInfo(player);
        else TipsMgr.Instance.OpenTips(LanguageConfig.Instance.GetUIStr("RankUI05"));
    }
}
