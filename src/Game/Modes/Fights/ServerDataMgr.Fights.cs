using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>The fight begins when the server agrees.</summary>
    public void BeginDungeonReq() =>
        Ask(GameConst.BeginDungeonRequest, new BeginDungeonRequest { Id = CombatMgr.Instance.SelectMapIndex }, BeginDungeonResponse.Parser, answer =>
        {
            CombatMgr.Instance.IsFirstFight = answer.IsFirst;
            SceneMgr.Instance.StartChangeScene();
        });
}
