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
    [TestCase(Weapon, 1, 0, 0, ExpectedResult = 120, TestName = "A chair leg")]
    [TestCase(Weapon, 3, 10, 2, ExpectedResult = 630, TestName = "An oar, ten levels harder, two stars")]
    [TestCase(Clothing, 4, 7, 2, ExpectedResult = 157, TestName = "A wrestling mat: 156.6 goes up")]
    [TestCase(BackPack, 2, 0, 0, ExpectedResult = 54, TestName = "An oil can on straps")]
    public int Power(int kind, int quality, int intensify, int star) =>
        GSConfig.Instance.GetGSInfoById(kind)!.Rate(quality, intensify, star);

    /// <summary>New clothes begin at +0, and take the place of some that were strengthened for days.</summary>
    /// <param name="quality">That of the old clothes.</param>
    /// <param name="highest">How often they can be strengthened before the story brings something new.</param>
    [TestCase(1, 10)]
    [TestCase(2, 16)]
    [TestCase(3, 20)]
    [TestCase(4, 25)]
    public void Who_puts_on_something_clearly_better_sees_his_power_rise(int quality, int highest)
    {
        const float clearly = 1.15f;
        // Those that raise the attack, too, can be better and worse at once.
        var garments = EquipConfig.Instance.equipment.Where(garment => garment.ATK == 0).ToList();
        foreach (var old in garments.Where(garment => garment.level == quality))
            foreach (var next in garments.Where(garment => garment.Type == old.Type && garment.level == quality + 1).Select(New))
                for (var level = 0; level <= highest; level++)
                    for (var stars = 0; stars <= Math.Min(3, (int)old.M_star); stars++)
                    {
                        var worn = new BagEquip(new Pb.BagEquip { Id = old.ID, Intensify = level, Star = stars });
                        var what = $"{old.name} +{level} with {stars} stars, and {next.config!.name}";
                        if (next.hp > clearly * worn.hp && next.def > clearly * worn.def) Assert.That(next.fight, Is.GreaterThan(worn.fight), what);
                        if (worn.hp > clearly * next.hp && worn.def > clearly * next.def) Assert.That(next.fight, Is.LessThan(worn.fight), what);
                    }

        static BagEquip New(EquipmentInfo garment) => new(new Pb.BagEquip { Id = garment.ID });
    }

    [Test]
    public void The_first_place_asks_for_no_more_than_a_new_player_has()
    {
        var newPlayer = GSConfig.Instance.GetGSInfoById(Hero)!.Rate(quality: 1, level: 0, stars: 0);
        Assert.That(DungeonConfig.Instance.checkpoint[0].fight, Is.LessThanOrEqualTo(newPlayer));
    }
}
