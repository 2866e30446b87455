/*
 * Checks two round tables: the coins that a lit city pays, taken from the loaded test tables
 * through the RoundConfig singleton, and the air_zombies rows, read from inline JSON by an
 * AirConfig made for the test.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Rounds;

public sealed class RoundTests
{
    [TestCase(1, ExpectedResult = 300)]
    [TestCase(3, ExpectedResult = 400)]
    [TestCase(34, ExpectedResult = 1000, TestName = "There are never more than the limit")]
    public int Coins_for_a_lit_city(int round)
    {
        TestTables.Load();
        return RoundConfig.Instance.GetGainCupByRound(round);
    }

    [Test]
    public void Twice_as_many_land_as_the_table_says_and_only_some_count()
    {
        var air = new AirConfig();
        air.Initialize(
            """{"air_zombies": [{"winfactor": 1, "Appear_count": 3, "round": 5}, {"Appear_count": 9}, {"winfactor": 1, "Appear_count": 4}]}""");

        // Initialize doubles each Appear_count, and BossCount adds only the doubled rows whose
        // winfactor is 1: 6 + 8 = 14, without the 18.
        Assert.That(air.GetAirInfos().Select(row => row.Appear_count), Is.EqualTo(new[] { 6, 18, 8 }));
        Assert.That(air.BossCount, Is.EqualTo(14));
    }
}
