namespace KeepTheLamp.Tests.Config.Fights;

public sealed class DifficultyTests
{
    private MetaDifficultyConfig difficulty;

    [TearDown]
    public void Forget() => Preferences.Remove("qz_diff");

    [SetUp]
    public void Read()
    {
        difficulty = new MetaDifficultyConfig();
        difficulty.Initialize("""
            {"diffList": [
              {"diff": "easy", "Zombit_HP": 0.5},
              {"diff": "hard", "Zombit_HP_2": 1.2, "Zombit_Attack_2": 1.1, "B003a_HP": 2, "B003a_Attack": 3, "B003a_Skill": 4, "B003a_Time": 5}
            ]}
            """);
    }

    [Test]
    public void It_is_hard_until_somebody_chooses_easy()
    {
        Assert.That((difficulty.CurSelectDiff, difficulty.CurDiffInfo.Zombit_HP), Is.EqualTo((EDifficulty.hard, 1f)));

        difficulty.CurSelectDiff = EDifficulty.easy;
        Assert.That(difficulty.CurDiffInfo.Zombit_HP, Is.EqualTo(0.5f));

        Preferences.Reload();
        Read();
        Assert.That(difficulty.CurSelectDiff, Is.EqualTo(EDifficulty.easy), "a restart makes no run harder");
    }

    [TestCase("B003a", 2, 3, 4, 5)]
    [TestCase("B001", 1, 1, 1, 1, TestName = "What the row leaves out is 1")]
    [TestCase("Z001", 0, 0, 0, 0, TestName = "A neighbour isn't one of the big ones")]
    [TestCase("Zombit", 0, 0, 0, 0, TestName = "Nor is half of a column name")]
    [TestCase(null, 0, 0, 0, 0)]
    public void Boss(string? id, float hp, float attack, float skill, float time) =>
        Assert.That(difficulty.GetBoss_Diff(id), Is.EqualTo(new BossDiffStruct(hp, attack, skill, time)));

    [TestCase(2, 1.2f, 1.1f)]
    [TestCase(0, 0, 0)]
    [TestCase(4, 0, 0)]
    public void Room_level(int level, float hp, float attack) =>
        Assert.That(difficulty.GetRoomLevelDiff(level), Is.EqualTo(new RoomLevelDiffStruct(hp, attack)));
}
