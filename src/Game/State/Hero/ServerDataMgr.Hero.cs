using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void HeroInfoReq() =>
        Ask(GameConst.HeroInfoRequest, new HeroInfoRequest(), HeroInfoResponse.Parser, HeroMgr.Instance.InitHeroInfoData);
}
