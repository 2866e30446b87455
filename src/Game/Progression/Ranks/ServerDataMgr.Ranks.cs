using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnUploadBaseAtkRequest() => Ask(
        GameConst.UploadBaseAtkRequest, new UploadBaseAtkRequest { BaseAtk = (uint)RankDataMgr.Instance.GetPlayerBaseAttack() },
        UploadBaseAtkResponse.Parser, showLoading: false);
}
