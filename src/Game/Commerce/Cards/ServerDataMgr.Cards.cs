using Pb;

namespace KeepTheLamp;

// What the game asks its server about tickets that pay something every day.
public sealed partial class ServerDataMgr
{
    public void GetYMCardTimeRequest() =>
        Ask(GameConst.RpgGetMYCardTimeRequest, new RpgGetMYCardTimeRequest(),
            RpgGetMYCardTimeResponse.Parser, MYCardMgr.Instance.OnCardTimeRet);

    public void OnOldGetCardTimeRequest() =>
        Ask(GameConst.OldGetCardTimeRequest, new OldGetCardTimeRequest(),
            OldGetCardTimeResponse.Parser, AdventureVIPMgr.Instance.OnCardTimeRet);

    public void GetYMCardGiftRequest(int cardId) => Ask(
        GameConst.RpgGetCardGiftRequest, new RpgGetCardGiftRequest { Id = cardId }, RpgGetCardGiftResponse.Parser,
        answer => MYCardMgr.Instance.OnCardGiftRet(answer.Id, answer.Cash, answer.YmdTime));

    public void OnOldGetCardGiftRequest(int cardId) => Ask(
        GameConst.OldGetCardGiftRequest, new OldGetCardGiftRequest { Id = cardId }, OldGetCardGiftResponse.Parser,
        answer => AdventureVIPMgr.Instance.OnCardGiftRet(answer.Id, answer.Cash, answer.YmdTime));
}
