using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Items;

public sealed class ItemTests
{
    [OneTimeSetUp]
    public void LoadTables() => TestTables.Load();

    [TearDown]
    public void BackToSurvival() => GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;

    [TestCase(0, ExpectedResult = 5, TestName = "A new weapon lasts as long as the table says")]
    [TestCase(1, ExpectedResult = 13, TestName = "A rebuilt one two and a half times as long")]
    [TestCase(2, ExpectedResult = 13, TestName = "Rebuilt twice, it lasts no longer than that")]
    public int Durability(int reformLv) => new MetaItem { durability = 5 }.GetDurabilityByReformLv(reformLv);

    [TestCase(Goods.Planks, ExpectedResult = true, TestName = "Planks share a cell")]
    [TestCase(Goods.Grenade, ExpectedResult = true, TestName = "Grenades share a cell")]
    [TestCase(Goods.Cement, ExpectedResult = true, TestName = "Cement shares a cell")]
    [TestCase(Goods.Bat, ExpectedResult = false, TestName = "Bats don't: each wears by itself")]
    [TestCase(Goods.Cardigan, ExpectedResult = false, TestName = "Cardigans don't")]
    public bool Overlay(string id) => MetaItemConfig.instance.IsItemCanOverlay(id);

    [Test]
    public void A_chest_gives_one_thing_of_each_batch_and_sums_up_what_stacks()
    {
        var drops = ReadDrops("""
            {"batch": 1, "itemID": "Item1001", "num": 2, "weight": 1}, {"batch": 2, "itemID": "Item4003", "num": 1, "weight": 1},
            {"batch": 3, "itemID": "Item1001", "num": 3, "weight": 1}, {"batch": 4, "itemID": "Item4003", "num": 1, "weight": 1}
            """);

        var found = drops.Roll("Chest").Select(item => (item.metaID, item.num));
        Assert.That(found, Is.EqualTo(new[] { (Goods.Planks, 5), (Goods.Bat, 1), (Goods.Bat, 1) }));
    }

    [TestCase(GlobalConfig.MODE_SURVIVAL, 1, TestName = "An unknown chest holds what a neighbour carries, and is logged")]
    [TestCase(GlobalConfig.MODE_STORY, 0, TestName = "In the stage mode it isn't logged")]
    public void Unknown_chest(int gameMode, int errors)
    {
        using var log = new HeardLog();
        GlobalConfig.GameMode = gameMode;
        var drops = ReadDrops("""{"batch": 1, "itemID": "Item1001", "num": 2, "weight": 1}""", key: "Apartment_1_ZombieDrop1");

        Assert.That(drops.Roll("Nowhere_Box1").Single().metaID, Is.EqualTo(Goods.Planks));
        Assert.That(log.Errors.Count(), Is.EqualTo(errors));
    }

    private static MetaItemDropConfig ReadDrops(string rows, string key = "Chest")
    {
        var drops = new MetaItemDropConfig();
        drops.Initialize($$"""{"dropList": [{"key": "{{key}}", "dropInfo": [{{rows}}]}]}""");
        return drops;
    }
}
