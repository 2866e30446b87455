using Pb;

namespace KeepTheLamp;

// What the game asks its server when the hero of the story mode gets up again.
public sealed partial class ServerDataMgr
{
    /// <summary>Revives the hero in the present fight, for diamonds.</summary>
    public void DungeonReviveRequest() => Ask(
        GameConst.RpgDungeonReviveRequest, new RpgDungeonReviveRequest(), RpgDungeonReviveResponse.Parser, answer =>
        {
            CombatMgr.Instance.ReviveCount++;
            Current.Account.SubDiamond(answer.Cash);
            DelegateMgr.Instance.dungeonRevive.Send(0);
        },
        refused: reason =>
        {
            if (reason == (int)ServerError.NotEnoughDiamonds) ShopListUI.Open(ShopListUI.DiamondsPage);
        });
}
