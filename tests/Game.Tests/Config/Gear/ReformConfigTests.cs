namespace KeepTheLamp.Tests.Config.Gear;

public sealed class ReformConfigTests
{
    private readonly ReformConfig reforms = new();

    [OneTimeSetUp]
    public void Read() => reforms.Initialize("""
        {"Arms": [{"ID": "Bat", "ATK": [1.5, 2]}, {"ID": "Bat", "ATK": [9]}, {"ID": "Broom", "ATK": [1.2]}, {"ID": "Spoon"}]}
        """);

    [TestCase("Bat", 0, ExpectedResult = 1)]
    [TestCase("Bat", 1, ExpectedResult = 1.5f, TestName = "Of two rows for one weapon the first counts")]
    [TestCase("Bat", 2, ExpectedResult = 2)]
    [TestCase("Broom", 2, ExpectedResult = 1.2f, TestName = "Past the end of the list the last value stays")]
    [TestCase("Spoon", 1, ExpectedResult = 1, TestName = "Without a list nothing changes")]
    [TestCase("Kettle", 1, ExpectedResult = 1, TestName = "Nobody rebuilds a kettle")]
    public float Attack(string id, int level) => reforms.GetWeaponAttackMultiple(id, level);
}
