using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnRpgBatteryRequest() =>
        Ask(GameConst.RpgBatteryRequest, new RpgBatteryRequest(), RpgBatteryResponse.Parser, DFServerDataMgr.Instance.SetAllCannonData);

    /// <param name="confirmed">Hears what stands on the platform now.</param>
    public void OnRpgOperBatteryRequest(RpgOperBatteryRequest order, Action<BatteryInfo> confirmed) =>
        Ask(GameConst.RpgOperBatteryRequest, order, RpgOperBatteryResponse.Parser, answer =>
        {
            confirmed(answer.Info);
            OnRpgGetPrestigeItem(isAddToBag: true);
        });
}
