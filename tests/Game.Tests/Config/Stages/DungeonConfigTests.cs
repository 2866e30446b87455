/*
 * Checks the lookups of DungeonConfig on one small table, which Read builds once with 20
 * checkpoints, one room, two sizes and one pool. Ids are places counted from 1 and have nothing to
 * do with the ID fields. A place outside the table gives null, and the random pick is measured
 * over many seeded rolls.
 */
namespace KeepTheLamp.Tests.Config.Stages;

public sealed class DungeonConfigTests
{
    private readonly DungeonConfig dungeon = new();

    [OneTimeSetUp]
    public void Read()
    {
        var places = Enumerable.Range(0, 20).Select(i => $$"""{"ID": "place {{i}}"}""");
        dungeon.Initialize($$"""
            {
              "checkpoint": [{{string.Join(", ", places)}}],
              "room": [{"ID": 7, "structure": [2, 1, 2]}],
              "list": [{"size": 1}, {"size": 3}],
              "pool": [{"zombies": [1, 1, 5], "supplies": [58], "NPC": []}]
            }
            """);
    }

    /// <summary>
    /// A chapter holds ten levels, so the index is (chapter - 1) * 10 + level - 1: chapter 2, level
    /// 3 is index 12. Chapter 3 would begin at index 20, just past the 20 rows.
    /// </summary>
    [TestCase("1_1", ExpectedResult = "place 0")]
    [TestCase("1_10", ExpectedResult = "place 9")]
    [TestCase("2_1", ExpectedResult = "place 10")]
    [TestCase("2__3", ExpectedResult = "place 12", TestName = "Two underscores count as one")]
    [TestCase("2_1_9", ExpectedResult = "place 10", TestName = "Numbers after the level don't matter")]
    [TestCase("3_1", ExpectedResult = null, TestName = "A chapter that isn't there yet")]
    [TestCase("2", ExpectedResult = null, TestName = "A chapter without a level")]
    [TestCase("a_1_2", ExpectedResult = null, TestName = "No number")]
    public string? Place(string id) => dungeon.GetCheckPointInfo(id)?.ID;

    [Test]
    public void A_place_that_is_missing_is_logged_and_stops_nothing()
    {
        using var log = new HeardLog();
        Assert.That(dungeon.GetPoolInfoById(9), Is.Null);
        Assert.That(log.Texts.Single(), Does.StartWith("===============").And.EndWith("====id===9"));
    }

    [Test]
    public void Rows_are_found_by_their_place_and_not_by_their_id()
    {
        Assert.That(dungeon.GetRoomInfoById(1)!.ID, Is.EqualTo(7));
        Assert.That(dungeon.GetRoomInfoById(7), Is.Null);
        // The structure 2, 1, 2 names rows of "list" by place, so the width is 3 + 1 + 3 = 7. It
        // equals the room's ID only by chance.
        Assert.That(dungeon.GetRoomBuildWidthById(1), Is.EqualTo(7));
    }

    [Test]
    public void Every_entry_of_a_pool_is_as_likely_as_the_next()
    {
        const int rolls = 30_000;
        // The fixed seed makes each run roll the same. With 30,000 rolls the share has a standard
        // deviation of about 0.003, well within the 0.01 allowed below.
        Dice.Seed(1);
        var first = Enumerable.Range(0, rolls).Count(_ => dungeon.GetRandomZombiesIdByPoolId(1) == 1);

        Assert.That(first / (double)rolls, Is.EqualTo(2 / 3.0).Within(0.01), "an id that stands twice comes up twice as often");
    }
}
