using Pb;

namespace KeepTheLamp;

// What the game asks its server about air drops.
public sealed partial class ServerDataMgr
{
    private const int AirDropIsAllowed = 1;

    public void OnAirDropStateRequest(int airdropIndex, Action<bool> mayTake) => Ask(
        GameConst.AirDropStateRequest, new AirDropStateRequest { Index = airdropIndex }, AirDropStateResponse.Parser,
        answer => mayTake(answer.State == AirDropIsAllowed));

    public void OnAirDropTakeRequest(int airdropIndex, Action taken) => Ask(
        GameConst.AirDropTakeRequest, new AirDropTakeRequest { Index = airdropIndex }, AirDropTakeResponse.Parser, _ => taken());
}
