using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnRpgReformListRequest() => Ask(
        GameConst.RpgReformListRequest, new RpgReformListRequest(), RpgReformListResponse.Parser, ReformDataMgr.Instance.OnReformDataListRet);

    public void OnRpgDoReformRequest(string metaID, int targetLv, IEnumerable<PrestigeItem> prestigeItem) => Ask(
        GameConst.RpgDoReformRequest, new RpgDoReformRequest { MetaID = metaID, Level = targetLv, Costlist = { prestigeItem } },
        RpgDoReformResponse.Parser, OnRpgDoReformResponse);

    private void OnRpgDoReformResponse(RpgDoReformResponse answer)
    {
        ReformDataMgr.Instance.OnDoReformRet(answer.MetaID, answer.Level);
        DelegateMgr.Instance.onReformReturn?.Invoke();
        UIMgr.Instance.Open<ReformSuccesstUI>().SetWeaponInfo(answer.MetaID);
        OnRpgGetPrestigeItem(isAddToBag: true);
    }
}
