/*
 * Checks prices, effects and top levels of survivor skills against a small inline table that Read
 * fills once for all cases. Some lookups must also log a complaint, which the test announces to
 * LogWatch before it calls the config.
 */
namespace KeepTheLamp.Tests.Config.Skills;

public sealed class SurvivorSkillTests
{
    private readonly MetaSkillConfig skills = new();

    [OneTimeSetUp]
    public void Read() => skills.Initialize("""
        {"skillList": [
          {"ID": "Skill01", "effectValueList": [9], "levelUpChipCostList": [9], "turnChipValue": 1},
          {"ID": "Skill02", "effectValueList": [4, 8, 12], "levelUpChipCostList": [10, 20], "turnChipValue": 5}
        ]}
        """);

    /// <summary>
    /// Level n reads entry n - 1 of both lists, so level 2 costs 20 and gives 8, and level 0 gives
    /// zeros. Skill01 is an exception: the 9s in its row are ignored.
    /// </summary>
    [TestCase("Skill02", 0, 0, 0, TestName = "Not learned yet")]
    [TestCase("Skill02", 1, 10, 4)]
    [TestCase("Skill02", 2, 20, 8)]
    [TestCase("Skill02", 3, 0, 12, "has no level 3", TestName = "At the top there is no next step to pay for")]
    [TestCase("Skill01", 1, 0, 0, TestName = "Still breathing does nothing and costs nothing")]
    [TestCase("Skill99", 1, 0, 0, "Can't find skill", TestName = "A skill that nobody teaches")]
    public void Level(string id, int level, int chips, int effect, string? complaint = null)
    {
        if (complaint != null) LogWatch.Expect(complaint);
        Assert.That((skills.GetLevelUpChipCost(id, level), skills.GetEffectValue(id, level)), Is.EqualTo((chips, effect)));
    }

    /// <summary>
    /// The top level of Skill02 is the number of its effect values, 3, and not the number of its
    /// prices, 2.
    /// </summary>
    [TestCase("Skill01", ExpectedResult = 1)]
    [TestCase("Skill02", ExpectedResult = 3)]
    [TestCase("Skill99", ExpectedResult = 0)]
    public int Highest_level(string id)
    {
        if (id == "Skill99") LogWatch.Expect("Can't find skill");
        return skills.GetSkillMaxLevel(id);
    }
}
