using Pb;

namespace KeepTheLamp;

// What the game tells its server about fights of the story mode.
public sealed partial class ServerDataMgr
{
    /// <summary>Asks the server to begin a fight. It begins when the server agrees.</summary>
    public void BeginDungeonReq() =>
        Ask(GameConst.BeginDungeonRequest, new BeginDungeonRequest { Id = CombatMgr.Instance.SelectMapIndex },
            BeginDungeonResponse.Parser, answer =>
        {
            CombatMgr.Instance.IsFirstFight = answer.IsFirst;

            // The tasks are requested again, since kills count only for open tasks, and at midnight the daily ones are opened again.
            OnRpgTaskListRequest();
            SceneMgr.Instance.StartChangeScene();
        }, refused: _ => LeaveOpening(), unanswered: LeaveOpening);

    /// <summary>Reports the end of the fight, with everything that was found and used up.</summary>
    public void EndDungeonReq(bool isWin, int killZombie = 0, int killBoss = 0)
    {
        var request = new EndDungeonRequest
        {
            Id = CombatMgr.Instance.SelectMapIndex,
            IsWin = isWin ? 1 : 0,
            KillZombie = killZombie,
            KillBoss = killBoss,
            ItemList = { ItemMgr.Instance.GetCombatItemList().Values.Select(item => new Pb.BagItem { Id = item.id, Count = item.count }) },
            UseItemList = { ItemMgr.Instance.GetUsedItems().Select(used => new Pb.BagItem { Id = used.Key, Count = used.Value }) },
        };
        Ask(GameConst.EndDungeonRequest, request, EndDungeonResponse.Parser, OnEndDungeonResponse,
            refused: _ => DelegateMgr.Instance.onTaskBattleRet.Send(false), ifLost: IfLost.AskUntilAnswered);
    }

    private static void LeaveOpening() => UIMgr.Instance.GetOpen<OpenningUI>()?.BackToTitle();

    private void OnEndDungeonResponse(EndDungeonResponse answer)
    {
        // If the player is at home already, that still shows what he had before.
        if (!SceneMgr.Instance.IsCombateScene()) RefreshPossessions();

        // The flag is set in the answer to the last report of a victory. The first one brings the diamonds.
        if (answer.Flag != 0) Settle(new CombatEndData(answer.Id, answer.Energy, answer.Lv, answer.Exp));
        else if (answer.Diamond > 0) Current.Account.diamond += answer.Diamond;
    }

    private static void Settle(CombatEndData end)
    {
        var (hero, fight) = (Current.Hero, CombatMgr.Instance);
        var oldLevel = hero.level;
        (hero.level, fight.CombatEndDataInfo) = (end.level, end);
        if (fight.HightMapIndex < end.id) fight.HightMapIndex = end.id;
        DelegateMgr.Instance.combatEndNotify.Send(oldLevel, end.level);
    }
}
