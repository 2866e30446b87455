using static KeepTheLamp.GiftPackTriggerInfo;

namespace KeepTheLamp.Tests.Config.Commerce;

public sealed class GiftPackConfigTests
{
    [Test]
    public void A_trigger_belongs_to_its_own_type_and_its_number_counts_once()
    {
        var config = new GiftPackConfig();
        config.Initialize("""
            {"trigger15": [{"ID": 4, "type": 15}],
             "trigger3": [{"ID": 1, "type": 5, "param": "7"}, {"ID": 2, "type": 3}, {"ID": 1, "type": 3}],
             "trigger1": [{"ID": 3, "type": 3}]}
            """);

        Assert.That(config.GetAllTriggersByType(TriggerType.RealDayOnline)?.Single().param, Is.EqualTo("7"));
        Assert.That(config.GetAllTriggersByType(TriggerType.DefendWin)?.Select(row => row.ID), Is.EqualTo(new[] { 3, 2 }));
        Assert.That(config.GetAllTriggersByType(TriggerType.KillBoss), Is.Null);
    }

    [TestCase(0, ExpectedResult = 1)]
    [TestCase(1, ExpectedResult = 2)]
    [TestCase(6, ExpectedResult = 7)]
    [TestCase(5, ExpectedResult = 9)]
    [TestCase(7, ExpectedResult = 9)]
    public int Money_of_a_parcel_by_cycle(int cycle)
    {
        AdAwardMoneyInfo[] Money(int count) => [new() { count = count }];
        var parcel = new EveryStartInfo { money = Money(1), money_2 = Money(2), money_7 = Money(7), S_money = Money(9) };

        return new AdvertisingConfig().GetAirDropMoneyByTime(parcel, cycle).Single().count;
    }
}
