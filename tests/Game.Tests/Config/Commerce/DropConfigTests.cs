namespace KeepTheLamp.Tests.Config.Commerce;

public sealed class DropConfigTests
{
    private readonly DropConfig drop = new();

    [OneTimeSetUp]
    public void Read() => drop.Initialize("""{"shop3": [{"pay": [10, 20, 50]}], "expense": [{"price": [10, 30]}]}""");

    [TestCase(0, ExpectedResult = 10)]
    [TestCase(9, ExpectedResult = 10)]
    [TestCase(10, ExpectedResult = 20)]
    [TestCase(20, ExpectedResult = 50)]
    [TestCase(500, ExpectedResult = 50, TestName = "The last price stays")]
    public int Price_of_another_shelf(int changes) => drop.GetRdmRefreshPrice(changes);

    [TestCase(1, ExpectedResult = 30)]
    [TestCase(2, ExpectedResult = 0, TestName = "There is no third time")]
    public int Price_of_getting_up(int times) => drop.GetExpenseByCount(times);
}
