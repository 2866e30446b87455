using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Defence;

public sealed class DefendConfigTests
{
    private static DefendConfig Supplies(params (int id, int level)[] rows) =>
        new() { supply = [.. rows.Select(row => new DFSupplyInfo { ID = (short)row.id, level = row.level })] };

    [TestCase(2, ExpectedResult = 2)]
    [TestCase(4, ExpectedResult = 2, TestName = "A house without a row gets what the next smaller one gets")]
    [TestCase(0, ExpectedResult = null, TestName = "Below every row there is nothing")]
    public int? Shells_by_house(int house) => Supplies((1, 1), (2, 2), (100, 4), (101, 4)).GetBulletSupplyInfoByHouseLv(house)?.ID;

    [Test]
    public void Spare_parts_have_their_own_rows_and_the_last_one_counts()
    {
        var config = Supplies((5, 1), (101, 1), (103, 1), (100, 1));
        Assert.That(config.GetRepairSupplyInfoByHouseLv(1)?.ID, Is.EqualTo(103));
        Assert.That(config.GetBulletSupplyInfoByHouseLv(1)?.ID, Is.EqualTo(5));
    }

    [Test]
    public void Unknown_places_give_nothing_and_unknown_names_what_the_callers_expect()
    {
        TestTables.Load();
        var config = DefendConfig.Instance;

        Assert.That(config.GetSafeZoneInfo(0), Is.Null);
        Assert.That(config.GetSafeZoneInfo(config.safezone.Length)?.level, Is.EqualTo(10));
        Assert.That(config.GetAmuunitionIndexByID("Cannon99"), Is.EqualTo(config.ammunition.Length));
        Assert.That(config.GetCannonTypeByBulletID(Goods.PistolRounds), Is.EqualTo(1));
        Assert.That(config.GetCannonTypeByBulletID(Goods.KnittingNeedles), Is.EqualTo(5));
    }

    [Test]
    public void A_house_without_rooms_gets_one_and_keeps_it()
    {
        var house = new SafeZoneInfo();
        Assert.That(house.RoomData, Is.EqualTo(new[] { 1, 1, 0, 0 }));
        Assert.That(house.RoomData, Is.SameAs(house.RoomData));
    }

    [Test]
    public void Of_two_guide_steps_with_one_number_only_the_first_exists()
    {
        var guide = new DefendGuideConfig();
        guide.Initialize("""{"guideCfg": [{"ID": 1, "nextID": 2}, {"ID": 1, "isFirst": 1}, {"ID": 5, "isFirst": 1}]}""");

        Assert.That(guide.GetGuideInfoById(1)?.nextID, Is.EqualTo(2));
        Assert.That(guide.startIDList, Is.EqualTo(new short[] { 5 }));
    }
}
