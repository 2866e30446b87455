using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnOldGetCardTimeRequest() =>
        Ask(GameConst.OldGetCardTimeRequest, new OldGetCardTimeRequest(), OldGetCardTimeResponse.Parser, AdventureVIPMgr.Instance.OnCardTimeRet);
}
