using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnRpgGiftTriggerInfoRequest() => Ask(
        GameConst.RpgGiftTriggerInfoRequest, new RpgGiftTriggerInfoRequest(), RpgGiftTriggerInfoResponse.Parser,
        GiftPackMgr.Instance.OnServerDataRet, showLoading: false);

    public void OnRpgGiftPackRequest(int rechargeGrade, IEnumerable<int> triggerRecordList) => Ask(
        GameConst.RpgGiftPackRequest,
        new RpgGiftPackRequest { RechargeGrade = (uint)rechargeGrade, TriggerRecordList = { triggerRecordList.Select(id => (uint)id) } },
        RpgGiftPackResponse.Parser, showLoading: false);
}
