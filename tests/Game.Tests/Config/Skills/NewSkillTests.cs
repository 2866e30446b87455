/*
 * Checks how a skill's numbers follow from its level, the day and the city. Cases on the handmade
 * skill "growing" pin down the arithmetic of NewSkillInfo, while those on NewSkillConfig look up
 * rows and English texts in the tables that LoadTables reads once. RoundMgr and Phrases.Language
 * are shared state, so BackToFirstCity resets them after each case.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Skills;

public sealed class NewSkillTests
{
    /// <summary>
    /// Blocking_falls borrows the first value and its growth from here, so changing a number shifts
    /// the expected results of several tests.
    /// </summary>
    private static readonly NewSkillInfo growing = new()
    {
        type = 1,
        maxLv = 25,
        UnlockDay = 3,
        dayLock = [1, 3, 5],
        dayLock_Day = 4,
        Value1 = [new SkillUpgradeInfo { Value = 5, Grade = 1 }],
        GrowUp_1 = [0.5f, 1],
        Value2 = [new SkillUpgradeInfo { Value = 3, Grade = 1, Get = 5 }],
        GrowUp_2 = [0],
        upgrade_special = ["a", "b", "c", "d"],
    };

    [OneTimeSetUp]
    public void LoadTables() => TestTables.Load();

    [TearDown]
    public void BackToFirstCity()
    {
        RoundMgr.ReleaseInstance();
        Phrases.Language = "EN_US";
    }

    /// <summary>
    /// Level 1 gives the base 5. A step adds 1.5 up to level 9, 2.5 from level 10 and 3.5 from
    /// level 20: level 19 is 5 + 8 * 1.5 + 10 * 2.5 = 42.
    /// </summary>
    [TestCase(0, ExpectedResult = 0)]
    [TestCase(1, ExpectedResult = 5)]
    [TestCase(2, ExpectedResult = 6.5f)]
    [TestCase(9, ExpectedResult = 17)]
    [TestCase(10, ExpectedResult = 19.5f, TestName = "From level 10 on the steps are larger")]
    [TestCase(19, ExpectedResult = 42)]
    [TestCase(20, ExpectedResult = 45.5f)]
    [TestCase(25, ExpectedResult = 63)]
    public float First_value(int level) => growing.EffectValue1(level);

    /// <summary>
    /// The block effect takes the same steps downwards: level 9 is 5 - 8 * 1.5 = -7.
    /// </summary>
    [TestCase(1, ExpectedResult = 5)]
    [TestCase(9, ExpectedResult = -7)]
    [TestCase(25, ExpectedResult = -53)]
    public float Blocking_falls(int level) =>
        new NewSkillInfo { effectType = NewSkillEffectType.EFFECT_TYPE_BLOCK, Value1 = growing.Value1, GrowUp_1 = growing.GrowUp_1 }
            .EffectValue1(level);

    /// <summary>
    /// Get is 5, so growth begins at level 5 but then counts the steps since level 1 at once: 3 + 4
    /// * 1 = 7.
    /// </summary>
    [TestCase(4, ExpectedResult = 3, TestName = "Until level 5 the second value stands still")]
    [TestCase(5, ExpectedResult = 7)]
    public float Second_value(int level) => growing.EffectValue2(level);

    /// <summary>
    /// Levels beyond the last text keep that text, so level 90 still gives "d".
    /// </summary>
    [TestCase(0, ExpectedResult = "")]
    [TestCase(19, ExpectedResult = "a")]
    [TestCase(20, ExpectedResult = "b")]
    [TestCase(90, ExpectedResult = "d")]
    public string Special_value(int level) => growing.SpecialValue(level);

    /// <summary>
    /// Day 3 gives the first entry of dayLock and day 4 the second. Later days stay at the last
    /// entry, 5, until maxLv takes over.
    /// </summary>
    [TestCase(2, ExpectedResult = 0, TestName = "Nobody teaches it before day 3")]
    [TestCase(3, ExpectedResult = 1)]
    [TestCase(4, ExpectedResult = 3)]
    [TestCase(11, ExpectedResult = 5)]
    [TestCase(12, ExpectedResult = 25, TestName = "From day 12 on it can go all the way")]
    public int Highest_level(int day) => growing.MaxLevelOn(day);

    [TestCase(1, ExpectedResult = 3)]
    [TestCase(2, ExpectedResult = 25, TestName = "In the second city the days cap nothing")]
    public int Highest_level_in_city(int round)
    {
        // The lookup takes the city from the shared RoundMgr and not from a parameter, so this has
        // to run before it.
        RoundMgr.Instance.CurRoundInfo.SetData(mapId: 0, round);
        return NewSkillConfig.Instance.GetSkillMaxLvOnDay("Skill02", day: 0);
    }

    /// <summary>
    /// An unknown ID costs 0 and throws nothing.
    /// </summary>
    [TestCase("Skill02", 1, 1, ExpectedResult = 6)]
    [TestCase("Skill02", 1, 2, ExpectedResult = 15)]
    [TestCase("HSkill02", 5, 1, ExpectedResult = 28)]
    [TestCase("HSkill02", 5, 2, ExpectedResult = 70)]
    [TestCase("Nobody", 5, 2, ExpectedResult = 0)]
    public int Price(string id, int level, short payType) => NewSkillConfig.Instance.GetUpgradeCostByID(id, level, payType);

    [TestCase("Skill01", 0, ExpectedResult = "You're alive. These days that counts as a skill.")]
    [TestCase("Skill02", 3, ExpectedResult = "Food fills you 12% more. You lick the spoon.")]
    [TestCase("HSkill02", 7, ExpectedResult = "22% of the dead take you for a colleague and don't bite, for 7 seconds.")]
    [TestCase("HSkill05", 2, ExpectedResult = "You walk 6% faster. You used to take the lift.")]
    public string Description(string id, int level) => NewSkillConfig.Instance.GetSkillDesc(id, level);

    /// <summary>
    /// The text names only what the next step changes: from level 3 HSkill02 gains in one value,
    /// from level 8 in both.
    /// </summary>
    [TestCase("Skill03", 2, ExpectedResult = "10 more health.")]
    [TestCase("HSkill02", 3, ExpectedResult = "2% more of them are fooled.", TestName = "The time doesn't grow yet")]
    [TestCase("HSkill02", 8, ExpectedResult = "2% more of them are fooled, 0.5 seconds longer.")]
    public string Next_level(string id, int level) => NewSkillConfig.Instance.GetSkillUpgradeTxtByLv(id, level);
}
