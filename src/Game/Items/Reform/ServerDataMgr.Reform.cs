using Pb;

namespace KeepTheLamp;

// What the game asks its server about reformed weapons.
public sealed partial class ServerDataMgr
{
    public void OnRpgReformListRequest() => Ask(
        GameConst.RpgReformListRequest, new RpgReformListRequest(),
        RpgReformListResponse.Parser, ReformDataMgr.Instance.OnReformDataListRet);

    public void OnRpgDoReformRequest(string metaID, int targetLv, IEnumerable<PrestigeItem> prestigeItem) => Ask(
        GameConst.RpgDoReformRequest, new RpgDoReformRequest { MetaID = metaID, Level = targetLv, Costlist = { prestigeItem } },
        RpgDoReformResponse.Parser, answer => OnReformed(answer.MetaID, answer.Level), unanswered: () => LookUpReform(metaID));

    private void LookUpReform(string metaID) => Ask(
        GameConst.RpgReformListRequest, new RpgReformListRequest(), RpgReformListResponse.Parser, list =>
        {
            var next = ReformDataMgr.Instance.GetReformLevelByMetaId(metaID) + 1;
            if (list.Info.Any(weapon => weapon.MetaID == metaID && weapon.Level == next)) OnReformed(metaID, next);
        }, ifLost: IfLost.AskPlayer);

    private void OnReformed(string metaID, int level)
    {
        ReformDataMgr.Instance.OnDoReformRet(metaID, level);
        DelegateMgr.Instance.onReformReturn.Send();
        UIMgr.Instance.Open<ReformSuccesstUI>().SetWeaponInfo(metaID);
        OnRpgGetPrestigeItem(isAddToBag: true);
    }
}
