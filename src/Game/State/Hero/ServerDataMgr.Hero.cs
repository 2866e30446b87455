using Pb;

namespace KeepTheLamp;

// What the game asks its server about the story mode's hero.
public sealed partial class ServerDataMgr
{
    public void HeroInfoReq() =>
        Ask(GameConst.HeroInfoRequest, new HeroInfoRequest(), HeroInfoResponse.Parser, HeroMgr.Instance.InitHeroInfoData);
}
