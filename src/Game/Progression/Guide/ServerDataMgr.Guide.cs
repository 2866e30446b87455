using Pb;

namespace KeepTheLamp;

// Tells the server how far the guide for new players has got.
public sealed partial class ServerDataMgr
{
    /// <summary>Saves the step at which the guide goes on after a restart. The game doesn't wait for the answer.</summary>
    public void OnRpgNewHandRequest(int guideId) =>
        Ask(GameConst.RpgNewHandRequest, new RpgNewHandRequest { Id = guideId }, RpgNewHandResponse.Parser, showLoading: false);
}
