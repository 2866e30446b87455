using KeepTheLamp.Tests.State;
using Pb;
using TriggerType = KeepTheLamp.GiftPackTriggerInfo.TriggerType;

namespace KeepTheLamp.Tests.Commerce;

public sealed class GiftPackTests : WithGame
{
    private static GiftPackVo Packs => Game.giftPackVo;

    [Test]
    public void Nothing_is_offered_before_the_server_has_said_what_was()
    {
        GiftPackMgr.ReleaseInstance();
        Run.date.SetTime(GameDateTime.DAY_SECOND * 3);
        Assert.That(Packs.giftPackList.Concat(Packs.waitQueueList), Is.Empty);
    }

    [Test]
    public void A_day_brings_an_offer_which_ends_by_itself_and_never_comes_back()
    {
        GiftPackMgr.Instance.OnServerDataRet(new RpgGiftTriggerInfoResponse { RechargeGrade = 1 });
        var trigger = GiftPackConfig.Instance.GetAllTriggersByType(TriggerType.GameDay)![0];
        var day = int.Parse(trigger.param);
        Run.date.SetTime(GameDateTime.DAY_SECOND * day + 1);

        var offer = Packs.giftPackList.Single();
        Assert.That((offer.curTriggerID, offer.endTime - offer.startTime), Is.EqualTo((trigger.ID, (long)trigger.closeTime)));

        game.Pass(TimeSpan.FromSeconds(trigger.closeTime + 1));
        GiftPackMgr.Instance.UpdateGiftPack(needSave: false);
        Assert.That((Packs.giftPackList.Count, Packs.notRechargeTime), Is.EqualTo((0, 1)));
        Assert.That(GiftPackMgr.Instance.CheckTriggerAvailable(trigger.ID), Is.False);
    }

    [Test]
    public void A_clock_that_was_ahead_neither_keeps_an_offer_nor_holds_back_the_next()
    {
        GiftPackMgr.Instance.OnServerDataRet(new RpgGiftTriggerInfoResponse { RechargeGrade = 1 });
        var triggers = GiftPackConfig.Instance.GetAllTriggersByType(TriggerType.GameDay)!;
        game.Pass(TimeSpan.FromDays(300));
        GiftPackMgr.Instance.EnqueueTrigger([triggers[0].ID]);
        GiftPackMgr.Instance.OnBuyFinish(triggers[0].ID);
        Packs.SetGiftPackActive(triggers[1].ID, triggers[1].pool[0], null);
        game.Pass(TimeSpan.FromDays(-300));

        GiftPackMgr.Instance.UpdateGiftPack(needSave: false);
        Assert.That(Packs.giftPackList.Single().SecondsLeft, Is.EqualTo(triggers[1].closeTime));

        Packs.giftPackList.Clear();
        GiftPackMgr.Instance.EnqueueTrigger([triggers[2].ID]);
        Assert.That(Packs.giftPackList.Single().curTriggerID, Is.EqualTo(triggers[2].ID));
    }

    [Test]
    public void An_offer_for_searched_buildings_is_not_lost_when_the_count_jumps_over_it()
    {
        var triggers = GiftPackConfig.Instance.GetAllTriggersByType(TriggerType.SearchHouse)!;
        var most = triggers.Max(trigger => int.Parse(trigger.param));
        Current.Map.allBuildingVoList.AddRange(Enumerable.Range(0, most + 1).Select(_ => new BuildingVo { discoveredRate = 100 }));

        Assert.That(GiftPackActiveChecker.CheckGiftPack(TriggerType.SearchHouse, ""),
            Is.EquivalentTo(triggers.Select(trigger => trigger.ID)));
    }

    [Test]
    public void A_trigger_that_lacks_its_number_offers_nothing()
    {
        GiftPackConfig.Instance.GetAllTriggersByType(TriggerType.KillBoss)![0].param = "soon";

        Assert.That(GiftPackActiveChecker.CheckGiftPack(TriggerType.KillBoss, ""), Is.Empty);
        Assert.That(GiftPackActiveChecker.CheckGiftPack(TriggerType.HouseUpgrade, ""), Is.Empty);
    }

    [TestCase(3, 2, ExpectedResult = 0)]
    [TestCase(2, 1, ExpectedResult = 1, TestName = "Down to the mark counts")]
    [TestCase(1, 0, ExpectedResult = 0, TestName = "Who was short before isn't short again")]
    public int Running_short_of_coins(int marksBefore, int marksAfter)
    {
        var low = GameValueConfig.Instance.GetMoneyLessConfig(MoneyType.Coins);
        Packs.UpdateMoneyLessTime(MoneyType.Coins, low * marksBefore, low * marksAfter);
        return Packs.cupLessTime;
    }

    [Test]
    public void Three_offers_stand_at_most_and_the_one_that_ends_first_makes_room()
    {
        var triggers = Enum.GetValues<TriggerType>()
            .Select(type => GiftPackConfig.Instance.GetAllTriggersByType(type)?[0]).OfType<GiftPackTriggerInfo>().Take(4).ToList();
        foreach (var trigger in triggers) Packs.SetGiftPackActive(trigger.ID, trigger.pool[0], null);

        var first = triggers.Take(3).MinBy(trigger => trigger.closeTime)!;
        Assert.That(Packs.giftPackList, Has.Count.EqualTo(3));
        Assert.That(Packs.historyList.Single().curTriggerID, Is.EqualTo(first.ID));
    }
}
