using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>What others see of the player. Without a name he is on no list.</summary>
    public void OnUploadPlayerDataRequest()
    {
        if (HeroMgr.Instance.HeroDataInfo.playerName == "") return;
        var request = new UploadPlayerDataRequest { PlayerData = RankDataMgr.Instance.GetPlayerGameData() };
        Ask(GameConst.UploadPlayerDataRequest, request, UploadPlayerResponse.Parser);
    }

    public void OnUploadBaseAtkRequest() => Ask(
        GameConst.UploadBaseAtkRequest, new UploadBaseAtkRequest { BaseAtk = (uint)RankDataMgr.Instance.GetPlayerBaseAttack() },
        UploadBaseAtkResponse.Parser, showLoading: false);
}
