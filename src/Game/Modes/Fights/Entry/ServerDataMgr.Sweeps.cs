using Pb;

namespace KeepTheLamp;

// What the game asks its server to win a place again without a fight.
public sealed partial class ServerDataMgr
{
    /// <summary>Sweeps the chosen place: the player gets its rewards without a fight, for a broom and the usual energy.</summary>
    public void MoppingUpDungeonReq() => Ask(
        GameConst.MoppingUpDungeonRequest, new MoppingUpDungeonRequest { Id = CombatMgr.Instance.SelectMapIndex, Count = 1 },
        MoppingUpDungeonResponse.Parser, OnMoppingUpDungeonResponse);

    private void OnMoppingUpDungeonResponse(MoppingUpDungeonResponse answer)
    {
        // Opened first, since it shows the answer only if it is open.
        UIMgr.Instance.Open<SweepUI>();

        var (hero, events) = (Current.Hero, DelegateMgr.Instance);
        var oldLevel = hero.level;
        hero.level = answer.Lv;
        hero.energe = answer.Energy;
        hero.exp = answer.Exp;
        hero.coin = answer.Coin;
        events.LoginFinishListener.Send();
        foreach (var item in answer.ItemList) BagMgr.Instance.UpdateItem(item.Id, item.Count);
        foreach (var item in answer.UsedList) BagMgr.Instance.UpdateItem(item.Id, -item.Count);
        events.updateBagItem.Send();
        events.sweepSuccess.Send(answer);
        Tools.Instance.ShowLevelUpUI(oldLevel, hero.level);
        OnRpgTaskListRequest();

        // After a new level the hero's values are requested, since the answer doesn't contain them.
        if (hero.level > oldLevel) HeroAttributeReq();
    }
}
