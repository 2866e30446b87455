/*
 * Sends cannon requests and hands the answers on to the local data. An order runs through Ask to
 * Confirm; if it stays unanswered, LookUp fetches all platforms and compares the ordered one with
 * the local state to learn whether the order took effect.
 */
using Pb;

namespace KeepTheLamp;

// What the game asks its server about the safe house's cannons.
public sealed partial class ServerDataMgr
{
    public void OnRpgBatteryRequest() =>
        Ask(GameConst.RpgBatteryRequest, new RpgBatteryRequest(), RpgBatteryResponse.Parser, DFServerDataMgr.Instance.SetAllCannonData);

    /// <param name="confirmed">Called with the new state of the platform when the server has agreed.</param>
    public void OnRpgOperBatteryRequest(RpgOperBatteryRequest order, Action<BatteryInfo> confirmed, IfLost ifLost = IfLost.TellPlayer)
    {
        Ask(GameConst.RpgOperBatteryRequest, order, RpgOperBatteryResponse.Parser, answer => Confirm(answer.Info),
            ifLost: ifLost, unanswered: LookUp);

        void LookUp() => Ask(GameConst.RpgBatteryRequest, new RpgBatteryRequest(), RpgBatteryResponse.Parser, list =>
        {
            // If platform 3 is level 2 locally and level 3 in the list, the order counts as done.
            // With no difference, confirmed is not called.
            if (list.Info.FirstOrDefault(platform => platform.Id == order.Info.Id && IsNews(platform)) is { } changed) Confirm(changed);
        }, ifLost: IfLost.AskPlayer);

        void Confirm(BatteryInfo platform)
        {
            confirmed(platform);
            // Orders can spend building materials, so the stock is asked for again after each
            // confirmed one.
            OnRpgGetPrestigeItem(isAddToBag: true);
        }
    }

    private static bool IsNews(BatteryInfo platform) =>
        platform.Weaponid != DFServerDataMgr.Instance.GetWeaponId(platform.Id)
        || platform.Lv != DFServerDataMgr.Instance.GetWeaponLv(platform.Id);
}
