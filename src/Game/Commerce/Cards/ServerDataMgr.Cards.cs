using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnRpgGetMYCardTimeRequest() =>
        Ask(GameConst.RpgGetMYCardTimeRequest, new RpgGetMYCardTimeRequest(), RpgGetMYCardTimeResponse.Parser, MYCardMgr.Instance.OnCardTimeRet);

    public void OnOldGetCardTimeRequest() =>
        Ask(GameConst.OldGetCardTimeRequest, new OldGetCardTimeRequest(), OldGetCardTimeResponse.Parser, AdventureVIPMgr.Instance.OnCardTimeRet);
}
