using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Gear;

public sealed class StrengthenConfigTests
{
    private readonly StrengthenConfig prices = new();

    [OneTimeSetUp]
    public void Read() => prices.Initialize("""
        {
          "streng": [{"Level": 0, "MaterialCost": [10, 3, 1], "GoldCost": 2500}, {"Level": 1, "MaterialCost": [20, 5, 2], "GoldCost": 3000}],
          "Alevel": [{"level": 1, "make": 20, "star_1": 10, "star_2": 30, "star_3": 45, "star_4": 60, "star_5": 80}]
        }
        """);

    [TearDown]
    public void NoCard() => MYCardMgr.ReleaseInstance();

    [Test]
    public void A_year_card_takes_three_tenths_off_and_rounds_up()
    {
        Assert.That(prices.GetRechargeStrengthenInfoByLevel(0), Is.SameAs(prices.streng[0]), "without the card");

        MYCardMgr.Instance.OnCardTimeRet(new Pb.RpgGetMYCardTimeResponse { YCardEnd = 300 });
        var step = prices.GetRechargeStrengthenInfoByLevel(0);
        Assert.That(step.MaterialCost, Is.EqualTo(new[] { 7, 3, 1 }));
        Assert.That(step.GoldCost, Is.EqualTo(1750));

        var parts = prices.GetRechargeAlevelInfoByLevel(1);
        Assert.That((parts.make, parts.star_3), Is.EqualTo(((short)14, (short)32)));
        Assert.That(prices.streng[0].GoldCost, Is.EqualTo(2500), "the table itself stays as it is");
    }

    [TestCase(0, ExpectedResult = new[] { 0, 0, 0, 0 })]
    [TestCase(1, ExpectedResult = new[] { 10, 3, 1, 2500 })]
    [TestCase(2, ExpectedResult = new[] { 30, 8, 3, 5500 })]
    public int[] Spent_on_strengthening(int level) => prices.GetBreakDownItemCounts(level);

    [TestCase(-1, ExpectedResult = 0)]
    [TestCase(0, ExpectedResult = 20, TestName = "Making it")]
    [TestCase(3, ExpectedResult = 105, TestName = "Making it and three stars")]
    [TestCase(6, ExpectedResult = 265, TestName = "A sixth star counts as making it again")]
    public int Spent_on_parts(int star) => prices.GetCostCount(quality: 1, star);

    [TestCase(BagItemType.Weapon)]
    [TestCase(BagItemType.Equip)]
    public void Taking_a_piece_apart_gives_back_a_share_of_the_gold_that_its_steps_have_cost(BagItemType kind)
    {
        TestTables.Load();
        var table = StrengthenConfig.Instance;
        var told = new Pb.BagEquip { Id = 2, Intensify = 10 };
        var paid = table.streng.Take(10).Sum(step => table.PriceFor(kind, step).GoldCost);

        var (_, gold) = table.Refund(kind == BagItemType.Weapon ? new BagWeapon(told) : new BagEquip(told));

        Assert.That(gold, Is.EqualTo(paid * table.GetBreakDownFactor()).Within(10));
    }
}
