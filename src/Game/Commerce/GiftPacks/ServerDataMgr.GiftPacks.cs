using Pb;

namespace KeepTheLamp;

// What the game asks its server about gift packs.
public sealed partial class ServerDataMgr
{
    public const int AskForPack = 1;
    private const int PackIsHandedOut = 2;

    public void OnRpgGiftTriggerInfoRequest() => Ask(
        GameConst.RpgGiftTriggerInfoRequest, new RpgGiftTriggerInfoRequest(), RpgGiftTriggerInfoResponse.Parser,
        GiftPackMgr.Instance.OnServerDataRet, showLoading: false);

    public void OnRpgGiftPackRequest(int rechargeGrade, IEnumerable<int> triggerRecordList) => Ask(
        GameConst.RpgGiftPackRequest,
        new RpgGiftPackRequest { RechargeGrade = (uint)rechargeGrade, TriggerRecordList = { triggerRecordList.Select(id => (uint)id) } },
        RpgGiftPackResponse.Parser, showLoading: false);

    /// <summary>Gives the player the packs that are paid for, also those that were missed because the game ended.</summary>
    public void OnShopOrderRequest() => Ask(
        GameConst.ShopOrderRequest, new ShopOrderRequest { Oper = AskForPack }, ShopOrderResponse.Parser, answer =>
        {
            // Without a run there is no bag, so the pack waits for the next login.
            if (answer.Productid.Length == 0 || !Current.Run.isValidData) return;

            GiftPackMgr.GainShopItemByProductID(answer.Productid);
            ConfirmPack(answer.Productid);
        });

    /// <summary>
    /// Reports a pack as delivered. This is done only when it is in the bag and saved, so that none is ever lost. A report that didn't
    /// arrive is sent again, or the pack would come twice.
    /// </summary>
    public void ConfirmPack(string product) => Ask(
        GameConst.ShopOrderRequest, new ShopOrderRequest { Oper = PackIsHandedOut }, ShopOrderResponse.Parser, _ =>
        {
            OnRpgGetPrestigeItem(isAddToBag: true);
            OnShopOrderRequest();
        }, unanswered: () => Ask(GameConst.ShopOrderRequest, new ShopOrderRequest { Oper = AskForPack }, ShopOrderResponse.Parser, due =>
        {
            if (due.Productid == product) ConfirmPack(product);
        }));
}
