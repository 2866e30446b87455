using Google.Protobuf;
using Pb;

namespace KeepTheLamp;

/// <summary>
/// Asks the server before the survival game does something that counts: begins or ends a run, buys, revives the hero. The caller
/// continues in its callback, so nothing happens without an answer or after a refusal.
/// </summary>
public sealed class NetworkServerVerify : Singleton<NetworkServerVerify>
{
    private const uint WithDiamonds = 1;
    private const uint WithCoins = 2;

    public static NetworkServerVerify instance => Instance;

    private static string Player => Current.Account.playerID;

    public void OnReborn(int cost, Action finish) => Ask(
        GameConst.GameReviveRequest, new GameReviveRequest { Uuid = Player, Cash = (uint)cost },
        GameReviveResponse.Parser, answer => answer.Status, finish);

    public void OnBuyShopItemWithDiamon(string metaID, Action finish) => Buy(WithDiamonds, metaID, finish);

    public void OnBuyOutGameItemWithCoins(string metaID, Action finish) => Buy(WithCoins, metaID, finish);

    public void OnLevelUpSkill(string metaID, Action finish) => Ask(
        GameConst.LevelUpSkillRequest, new LevelUpSkillRequest { Uuid = Player, Id = metaID },
        LevelUpSkillResponse.Parser, answer => answer.Status, finish);

    public void OnOpenBox(Action<List<MetaCombineInfo>> finish) => Ask(
        GameConst.OpenBoxNewRequest, new OpenBoxNewRequest { Uuid = Player }, OpenBoxNewResponse.Parser, answer => answer.Status,
        answer => finish([.. answer.GetItem.Select(item => new MetaCombineInfo { metaID = item.Id, num = (int)item.Num })]));

    public void OnOpenTreasureBox(List<ItemVo> gainItemVoList, Action finish) => Ask(
        GameConst.GameOpenBoxRequest,
        new GameOpenBoxRequest
        {
            Uuid = Player,
            GetItem = { gainItemVoList.Select(item => new Item { Id = item.metaID, Num = (uint)item.num }) },
        },
        GameOpenBoxResponse.Parser, answer => answer.Status, finish);

    /// <summary>Tells the server that chips were turned into coins. The game has added the coins itself.</summary>
    public void OnTurnChipsIntoCoins(ItemVo chips) => Ask(
        GameConst.ChangeCoinRequest, new ChangeCoinRequest
        {
            Uuid = Player,
            ChangeItem = { new Item { Id = chips.metaID, Num = (uint)chips.num } },
        },
        ChangeCoinResponse.Parser, _ => 0, () => { });

    public void OnGameStart(List<ItemVo> takeItemVoList, Action finish) => Ask(
        GameConst.GameBeginRequest,
        new GameBeginRequest
        {
            Uuid = Player,
            Use = { takeItemVoList.Select(item => new Item { Id = item.metaID, Num = (uint)item.num }) },
        },
        GameBeginResponse.Parser, answer => answer.Status, finish);

    /// <summary>Tells the server that the run is over. This can't be refused.</summary>
    public void OnGameFinish(int finishTime, int boxNum, int coinsNum, Action finish) => Ask(
        GameConst.GameEndRequest, new GameEndRequest { Uuid = Player, Time = finishTime, Box = (uint)boxNum, Coin = (uint)coinsNum },
        GameEndResponse.Parser, _ => 0, finish);

    public void OnADGainDiamon(Action finish) => Ask(
        GameConst.GameAdItemRequest, new GameAdItemRequest { Uuid = Player }, GameAdItemResponse.Parser, answer => answer.Status, finish);

    public void OnShareGainBox(Action finish) => Ask(
        GameConst.GameShareBoxRequest, new GameShareBoxRequest { Uuid = Player }, GameShareBoxResponse.Parser, answer =>
            answer.Status, finish);

    private static void Buy(uint money, string metaID, Action finish) => Ask(
        GameConst.GameConsumeRequest,
        new GameConsumeRequest
        {
            Uuid = Player,
            ShopType = money,
            ShopItem = metaID,
            BuyCount = (uint)ShopDialogMgr.GetItemByTimeById(metaID),
        },
        GameConsumeResponse.Parser, answer => answer.Status, finish);

    private static void Ask<T>(short commandId, IMessage request, MessageParser<T> parser, Func<T, uint> statusOf, Action finish)
        where T : IMessage<T> => Ask(commandId, request, parser, statusOf, _ => finish());

    private static void Ask<T>(short commandId, IMessage request, MessageParser<T> parser, Func<T, uint> statusOf, Action<T> finish)
        where T : IMessage<T>
    {
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: true, IfLost.AskPlayer);
        proxy.SendRequest(commandId, request, parser, answer =>
        {
            if (RefusedStatus.ReasonIn(statusOf(answer)) is not ServerError.None and var reason) NetworkNotices.ShowRefusal((int)reason);
            else finish(answer);
        });
    }
}
