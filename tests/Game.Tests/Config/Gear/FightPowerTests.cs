using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Gear;

/// <summary>The fight power that a place asks for and the fight power of the player are counted in the same way.</summary>
public sealed class FightPowerTests
{
    private const int Hero = 1, Weapon = 2, Clothing = 3, BackPack = 4;

    [OneTimeSetUp]
    public void LoadTables() => TestTables.Load();

    [TestCase(Hero, 1, 0, 0, ExpectedResult = 100, TestName = "A hero of level 1")]
    [TestCase(Hero, 1, 9, 0, ExpectedResult = 190, TestName = "A hero of level 10")]
    [TestCase(Weapon, 1, 0, 0, ExpectedResult = 100, TestName = "A chair leg")]
    [TestCase(Weapon, 3, 10, 2, ExpectedResult = 550, TestName = "An oar, ten levels harder, two stars")]
    [TestCase(Clothing, 4, 5, 1, ExpectedResult = 163, TestName = "A wrestling mat: 162.5 goes up")]
    [TestCase(BackPack, 2, 0, 0, ExpectedResult = 50, TestName = "An oil can on straps")]
    public int Power(int kind, int quality, int intensify, int star) =>
        GSConfig.Instance.GetGSInfoById(kind)!.Rate(quality, intensify, star);

    [Test]
    public void The_first_place_asks_for_no_more_than_a_new_player_has()
    {
        var newPlayer = GSConfig.Instance.GetGSInfoById(Hero)!.Rate(quality: 1, level: 0, stars: 0);
        Assert.That(DungeonConfig.Instance.checkpoint[0].fight, Is.LessThanOrEqualTo(newPlayer));
    }
}
