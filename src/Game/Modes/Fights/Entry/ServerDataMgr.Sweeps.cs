using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    /// <summary>Takes the pay of the selected place without a fight, for a broom and the same energy.</summary>
    public void MoppingUpDungeonReq() => Ask(
        GameConst.MoppingUpDungeonRequest, new MoppingUpDungeonRequest { Id = CombatMgr.Instance.SelectMapIndex, Count = 1 },
        MoppingUpDungeonResponse.Parser, OnMoppingUpDungeonResponse);

    private void OnMoppingUpDungeonResponse(MoppingUpDungeonResponse answer)
    {
        // First, because it listens only while it is open.
        UIMgr.Instance.Open<SweepUI>();

        var (hero, events) = (Current.Hero, DelegateMgr.Instance);
        var oldLevel = hero.level;
        (hero.level, hero.energe, hero.exp, hero.coin) = (answer.Lv, answer.Energy, answer.Exp, answer.Coin);
        events.LoginFinishListener.Send();
        foreach (var item in answer.ItemList) BagMgr.Instance.UpdateItem(item.Id, item.Count);
        foreach (var item in answer.UsedList) BagMgr.Instance.UpdateItem(item.Id, -item.Count);
        events.updateBagItem.Send();
        events.sweepSuccess.Send(answer);
        Tools.Instance.ShowLevelUpUI(oldLevel, hero.level);
        OnRpgTaskListRequest();

        // A level makes him stronger, and the answer doesn't say by how much.
        if (hero.level > oldLevel) HeroAttributeReq();
    }
}
