/*
 * Checks the rules of a run: when a defence night is open, which day brings the next, which pass
 * follows a won one, the day of the flare, the talk history and the levels of the workshops. House
 * and workshop levels come in through PrestigeItemMgr.OnWorkShopDataRet, as an answer of the
 * server would, and the day through Run.date.SetTime. Both have to be set before the run is asked.
 */
using Pb;

namespace KeepTheLamp.Tests.State.Run;

public sealed class RunTests : WithGame
{
    [TestCase(1, ExpectedResult = false)]
    [TestCase(2, ExpectedResult = true)]
    [TestCase(3, ExpectedResult = true)]
    [TestCase(4, ExpectedResult = false, TestName = "Who doesn't strike the gong in time waits for the next chance")]
    [TestCase(6, ExpectedResult = true)]
    public bool Defence_night_is_open(int daysAfterTheLast)
    {
        // The house needs its level first: without it the entry stays shut on day 2 as well, as
        // A_small_house_isnt_attacked shows.
        PrestigeItemMgr.Instance.OnWorkShopDataRet([new WarItemInfo { Id = PrestigeItemMgr.HouseCode, Lv = 3 }]);
        Run.date.SetTime(daysAfterTheLast * GameDateTime.DAY_SECOND + 1);
        return Run.CheckShowDefendEntry();
    }

    /// <summary>
    /// Day 3 is open itself and so is its own answer. On day 4 the chance has passed, and the next
    /// one is day 6.
    /// </summary>
    [TestCase(1, ExpectedResult = 2)]
    [TestCase(3, ExpectedResult = 3)]
    [TestCase(4, ExpectedResult = 6)]
    public int? Day_of_the_next_defence_night(int today)
    {
        PrestigeItemMgr.Instance.OnWorkShopDataRet([new WarItemInfo { Id = PrestigeItemMgr.HouseCode, Lv = 3 }]);
        Run.date.SetTime(today * GameDateTime.DAY_SECOND + 1);
        return Run.NextDefendDay;
    }

    [Test]
    public void A_small_house_isnt_attacked()
    {
        Run.date.SetTime(2 * GameDateTime.DAY_SECOND + 1);
        Assert.That((Run.CheckShowDefendEntry(), Run.NextDefendDay), Is.EqualTo((false, (int?)null)));
    }

    [Test]
    public void A_won_night_leads_to_the_next_up_to_the_last()
    {
        Run.AddPass();
        Assert.That(Run.defendGamePass, Is.EqualTo(2));

        var last = DefendConfig.Instance.checkpoint.Length;
        // Starts beyond the last checkpoint, so GetCurPassId has to hold the number down to the
        // last one even after another win.
        Run.SetPass(last + 5);
        Run.AddPass();
        Assert.That(Run.GetCurPassId(), Is.EqualTo(last));
    }

    /// <summary>
    /// City 1 has no such day and gives -1. From city 2 to 5 the day falls from 12 to 9, and by
    /// city 40 it has stopped at 0 instead of going below.
    /// </summary>
    [TestCase(1, ExpectedResult = -1)]
    [TestCase(2, ExpectedResult = 12)]
    [TestCase(5, ExpectedResult = 9)]
    [TestCase(40, ExpectedResult = 0)]
    public int Day_of_the_flare(int city)
    {
        RoundMgr.Instance.CurRoundInfo.SetData(mapId: 0, city);
        return Run.GetCallBossItemCraftDay();
    }

    [Test]
    public void A_talk_is_remembered_once()
    {
        var told = Heard(NotifyConfig.MISSION_HISTORY_VO_CHANGE, () =>
        {
            Run.TryToAddHistory("Dialogue001", TalkHistoryVo.TYPE_DIALOGUE);
            // The same id with another type adds no entry and sends no second notice.
            Run.TryToAddHistory("Dialogue001", TalkHistoryVo.TYPE_MISSION_ITEM);
        });
        Assert.That((Run.talkHistoryVoList.Count, told), Is.EqualTo((1, 1)));
    }

    [Test]
    public void The_server_knows_the_workshops_and_broken_ones_are_worth_nothing()
    {
        const int bed = 1, kitchen = 2;
        PrestigeItemMgr.Instance.OnWorkShopDataRet(
            [new WarItemInfo { Id = bed, Lv = 2 }, new WarItemInfo { Id = kitchen, Lv = 3, Broken = PrestigeItemMgr.Broken }]);
        // The kitchen is broken, so the run counts its level 3 as 0, while the manager still
        // reports 3. No tool workshop was sent, which also gives 0.
        Assert.That((Run.bedWorkshopLevel, Run.foodWorkshopLevel, Run.toolWorkshopLevel), Is.EqualTo((2, 0, 0)));
        Assert.That(PrestigeItemMgr.Instance.GetServerWorkShopLv("Food"), Is.EqualTo(3));
    }
}
