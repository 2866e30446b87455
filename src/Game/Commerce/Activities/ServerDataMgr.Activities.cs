using Pb;

namespace KeepTheLamp;

// What the game asks its server about the presents for logging in and buying.
public sealed partial class ServerDataMgr
{
    public void OnRpgActivityStateRequest() => Ask(
        GameConst.RpgActivityStateRequest, new RpgActivityStateRequest(), RpgActivityStateResponse.Parser,
        answer => ActivityMgr.Instance.UpdateData(answer.FirstRecharge, answer.DailyGiftPack, answer.InvestAddUp), showLoading: false);

    public void OnOldActivityStateRequest() => Ask(
        GameConst.OldActivityStateRequest, new OldActivityStateRequest(), OldActivityStateResponse.Parser,
        answer => OldActivityMgr.Instance.UpdateData(answer.FirstRecharge, answer.DailyGiftPack, answer.InvestAddUp), showLoading: false);

    /// <param name="grantedUnheard">Called when the answer was lost, but the server has given the present.</param>
    public void OnRpgGetActivityGiftRequest(ActivityType type, int id, Action<RpgGetActivityGiftResponse> granted, Action grantedUnheard) =>
        Ask(
            GameConst.RpgGetActivityGiftRequest,
            new RpgGetActivityGiftRequest { Type = (int)type, Id = id }, RpgGetActivityGiftResponse.Parser,
            answer =>
            {
                OnRpgActivityStateRequest();
                PutIntoBag(answer.ItemList, answer.WeaponList, answer.EquipList);
                granted(answer);
            }, refused: _ => OnRpgActivityStateRequest(), unanswered: () => LookUpPresent(type, id, grantedUnheard));

    /// <param name="granted">Called with the things that the server itself has added.</param>
    public void OnOldGetActivityGiftRequest(
        ActivityType type, int id, IEnumerable<MetaCombineInfo> prestigeGoods, Action<IList<PrestigeItem>> granted)
    {
        var goods = prestigeGoods.Select(item => new PrestigeItem { Id = item.metaID, Count = (uint)item.num });
        Ask(
            GameConst.OldGetActivityGiftRequest, new OldGetActivityGiftRequest { Type = (int)type, Id = id, GainList = { goods } },
            OldGetActivityGiftResponse.Parser, answer =>
            {
                OnOldActivityStateRequest();
                granted(answer.GainList);
            }, refused: _ => OnOldActivityStateRequest(), unanswered: () => LookUpOldPresent(type, id, () => granted([.. goods])));
    }

    private static void LookUpOldPresent(ActivityType type, int id, Action granted) => Ask(
        GameConst.OldActivityStateRequest, new OldActivityStateRequest(), OldActivityStateResponse.Parser, state =>
        {
            OldActivityMgr.Instance.UpdateData(state.FirstRecharge, state.DailyGiftPack, state.InvestAddUp);
            if (OldActivityMgr.Instance.IsTaken(type, id)) granted();
        }, ifLost: IfLost.AskPlayer);

    private void LookUpPresent(ActivityType type, int id, Action granted) => Ask(
        GameConst.RpgActivityStateRequest, new RpgActivityStateRequest(), RpgActivityStateResponse.Parser, state =>
        {
            ActivityMgr.Instance.UpdateData(state.FirstRecharge, state.DailyGiftPack, state.InvestAddUp);
            if (!ActivityMgr.Instance.IsTaken(type, id)) return;

            granted();
            RefreshPossessions();
        }, ifLost: IfLost.AskPlayer);
}
