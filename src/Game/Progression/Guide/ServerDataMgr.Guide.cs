using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>The step at which the guide goes on after a restart. Nobody waits for the answer.</summary>
    public void OnRpgNewHandRequest(int guideId) =>
        Ask(GameConst.RpgNewHandRequest, new RpgNewHandRequest { Id = guideId }, RpgNewHandResponse.Parser, showLoading: false);
}
