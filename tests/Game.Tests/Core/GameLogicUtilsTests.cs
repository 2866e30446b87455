/*
 * Checks three helpers of GameLogicUtils against a played game: the tip for the player's
 * condition, the text for a skill's next level, and whether a spot can be reached. Begin loads the
 * tables and the English texts before each test, because the expected texts and skill values are
 * taken from them.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Core;

public sealed class GameLogicUtilsTests : PlayedTest
{
    [SetUp]
    public void Begin()
    {
        TestTables.Load();
        QuillBoxFacade.I18N.SetTextDic(new Dictionary<string, string>(TestTables.English), GlobalConfig.I18N_EN);
    }

    /// <summary>
    /// The numbers are blood, hungry and energy out of 100, then the ending of the PlayerStatus_
    /// text. Exactly half is still enough: 50 counts as well, 49 as low.
    /// </summary>
    [TestCase(50, 50, 50, 1, TestName = "Half of everything is enough")]
    [TestCase(50, 50, 49, 2, TestName = "Tired")]
    [TestCase(50, 49, 50, 3, TestName = "Hungry")]
    [TestCase(49, 50, 49, 6, TestName = "Hurt and tired")]
    [TestCase(49, 49, 50, 7, TestName = "Hurt and hungry")]
    [TestCase(0, 0, 0, 8, TestName = "All at once")]
    public void Status(int blood, int hungry, int energy, int expected)
    {
        var player = Current.Vitals;
        (player.maxBlood, player.maxHungry, player.maxEnergy) = (100, 100, 100);
        (player.currentBlood, player.currentHungry, player.currentEnergy) = (blood, hungry, energy);

        Assert.That(GameLogicUtils.GetTipsTextByPlayerStatus(), Is.EqualTo(TestTables.English[$"PlayerStatus_{expected}"]));
    }

    [Test]
    public void A_skill_tells_what_the_next_level_brings_while_there_is_one()
    {
        const string skill = SkillIds.CleanPlate;
        Assert.That(GameLogicUtils.GetNextLvSkillDesc(skill), Is.Empty, "not learned yet");

        var own = new SkillVo { ID = skill, level = 1 };
        Current.Account.skilVoList.Add(own);
        // At level 1 the text must end with the effect of level 2. Changing own.level below acts
        // on the skill already in the account's list; at the highest level there is no next one
        // and the text is empty.
        Assert.That(GameLogicUtils.GetNextLvSkillDesc(skill), Does.EndWith(MetaSkillConfig.instance.GetEffectValue(skill, 2) + "%"));

        own.level = MetaSkillConfig.instance.GetSkillMaxLevel(skill);
        Assert.That(GameLogicUtils.GetNextLvSkillDesc(skill), Is.Empty);
    }

    [TestCase(0f, null, ExpectedResult = true, TestName = "Level ground")]
    [TestCase(-0.4f, null, ExpectedResult = true, TestName = "A low step")]
    [TestCase(-2f, null, ExpectedResult = false, TestName = "Another floor")]
    [TestCase(0f, "Wall", ExpectedResult = false, TestName = "A wall between them")]
    [TestCase(0f, "Door", ExpectedResult = true, TestName = "A door between them")]
    public bool Zombies_need_a_way_to_the_player(float floor, string? between)
    {
        // The block is one unit high, so with its centre at floor - 1.5 its top lies at floor - 1.
        // A floor of 0 is thus level with the first position, whose height is -1, and -0.4 lies
        // slightly lower.
        Block("", new Vector2(6, floor - 1.5f), new Vector2(4, 1));
        if (between != null) Block(between, new Vector2(3, 0), new Vector2(0.2f, 3));
        game.Step();

        return GameLogicUtils.isDropPosAvailable(new Vector2(0, -1), new Vector2(6, 0));
    }

    private static void Block(string tag, Vector2 place, Vector2 size)
    {
        // Wall and door share the same layer and size, so only the tag can let the door through.
        var block = new SceneObject("Block") { Tag = tag, Layer = Layers.Number(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK) };
        block.Transform.Position = place;
        block.AddComponent<BoxCollider>().size = size;
    }
}
