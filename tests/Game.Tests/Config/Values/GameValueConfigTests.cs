/*
 * Checks the rules that GameValueConfig builds on its rows. Each test makes its own table with
 * Table, where a row's value is its own ID unless the test overrides it, so a plain number in a
 * result tells which row was read. The rows are set directly, without JSON, and HeardLog shows
 * whether a lookup complained.
 */
namespace KeepTheLamp.Tests.Config.Values;

public sealed class GameValueConfigTests
{
    /// <summary>A table whose rows have the values 1, 2, 3 and so on, except for the rows that the test is about.</summary>
    private static GameValueConfig Table(int rows = 29, params (int id, int value, int value2)[] special)
    {
        var config = new GameValueConfig();
        config.GameValue = [.. Enumerable.Range(1, rows).Select(id => new GameValueInfo { ID = id, value = id })];
        foreach (var (id, value, value2) in special)
        {
            // Rows stand in ID order from 1, so ID 3 is at index 2. An id above the number of rows
            // would throw here.
            config.GameValue[id - 1].value = value;
            config.GameValue[id - 1].value2 = value2;
        }
        return config;
    }

    [TestCase(4, ExpectedResult = 0)]
    [TestCase(5, ExpectedResult = 1)]
    [TestCase(9, ExpectedResult = 1)]
    [TestCase(10, ExpectedResult = 2)]
    public int A_weapon_glows_from_level_5_and_brightly_from_10(int level) =>
        Table(29, (3, 5, 0), (4, 10, 0)).GetWeaponEffectShowLv(level);

    /// <summary>
    /// The value is a percentage: 130 gives 1.3, and 80 is raised to 1. Levels 0 and 3 give 1
    /// although rows 16 and 17 both hold 130.
    /// </summary>
    [TestCase(1, 130, ExpectedResult = 1.3f)]
    [TestCase(1, 80, ExpectedResult = 1f, TestName = "Rebuilding never makes the parts cheaper")]
    [TestCase(0, 130, ExpectedResult = 1f)]
    [TestCase(3, 130, ExpectedResult = 1f)]
    public float Reform_multiple(int reformLv, int value) =>
        Table(29, (16, value, 0), (17, value, 0)).GetReformMakeMultiple(reformLv);

    /// <summary>
    /// Each whole step adds 10%, so two steps make 1 + 2 * 0.1 = 1.2. A step of 0 days can't be
    /// divided by and has to give 1.
    /// </summary>
    [TestCase(2, 3, ExpectedResult = 1f)]
    [TestCase(7, 3, ExpectedResult = 1.2f, TestName = "Two whole steps of three days by day 7")]
    [TestCase(7, 0, ExpectedResult = 1f, TestName = "Without a step there is no growth")]
    public float Growth_of_the_dead(int day, int everyDays) =>
        Table(29, (18, 10, everyDays)).GetZombieHpEnhanceValueByDay(day);

    /// <summary>
    /// Only whole steps of 8 days count, each adding 10: none by day 7, two by day 17.
    /// </summary>
    [TestCase(7, ExpectedResult = 0)]
    [TestCase(17, ExpectedResult = 20)]
    public int Extra_neighbours(int day) => Table(29, (20, 10, 8)).GetZombieNumEnhanceValueByDay(day);

    [Test]
    public void A_short_table_gives_what_it_has_and_names_what_is_missing()
    {
        using var log = new HeardLog();
        // With one row fewer than usual the check falls back to false and logs once, while row 21
        // is still there to be read.
        var config = Table(rows: 28);

        Assert.That(config.CheckUseRealIronMan(), Is.False);
        Assert.That(log.Texts.Single(), Does.StartWith("=======CheckUseRealIronMan========="));
        Assert.That(config.GetBagWeightTextScale(), Is.EqualTo(21));
    }

    [Test]
    public void Only_three_kinds_of_money_can_run_short()
    {
        using var log = new HeardLog();
        var config = Table();

        // Types 1 to 3 read rows 9 to 11. Types 0 and 4 give 0 without a word in the log.
        Assert.That(new short[] { 0, 1, 2, 3, 4 }.Select(config.GetMoneyLessConfig), Is.EqualTo(new[] { 0, 9, 10, 11, 0 }));
        Assert.That(log.Texts, Is.Empty);
    }
}
