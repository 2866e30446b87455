using Pb;

namespace KeepTheLamp;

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

    /// <summary>Hands out the packs that are paid for, also those that the end of the game came between.</summary>
    public void OnShopOrderRequest() => Ask(
        GameConst.ShopOrderRequest, new ShopOrderRequest { Oper = AskForPack }, ShopOrderResponse.Parser, answer =>
        {
            // Without a run there is no bag to put it into: it waits for the next login.
            if (answer.Productid.Length == 0 || !Current.Run.isValidData) return;

            GiftPackMgr.GainShopItemByProductID(answer.Productid);
            ConfirmPack(answer.Productid);
        });

    /// <summary>
    /// Only what is handed out and saved is reported: whatever ends in between can be made up for. A report that didn't arrive is sent
    /// again, or the pack would come twice.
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
