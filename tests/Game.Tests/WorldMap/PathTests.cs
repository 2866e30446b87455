using static KeepTheLamp.QBPathFindBasic;

namespace KeepTheLamp.Tests.WorldMap;

public sealed class PathTests
{
    [Test]
    public void On_the_map_a_path_runs_diagonally_and_then_straight() =>
        Assert.That(string.Join(" ", BigMapPathFindEngine.Between(new(0, 0), new(5, 2)).paths), Is.EqualTo("0,0 1,1 2,2 3,2 4,2 5,2"));

    [TestCase("..", "..", TILE_SERACH_TYPE.FOUR_DIRECTION, ExpectedResult = 2)]
    [TestCase("..", "..", TILE_SERACH_TYPE.EIGHT_DIRECTION_FIX_CORNER, ExpectedResult = 1)]
    [TestCase(".#", "..", TILE_SERACH_TYPE.EIGHT_DIRECTION_FIX_CORNER, ExpectedResult = 2)]
    [TestCase(".#", "#.", TILE_SERACH_TYPE.EIGHT_DIRECTION, ExpectedResult = 1)]
    [TestCase(".#", "#.", TILE_SERACH_TYPE.EIGHT_DIRECTION_FIX_CORNER, ExpectedResult = -1)]
    [TestCase("#.", "..", TILE_SERACH_TYPE.EIGHT_DIRECTION, ExpectedResult = -1)]
    public int Steps_from_corner_to_corner(string first, string second, TILE_SERACH_TYPE type) =>
        QBPathFind.FindPath(0, 0, 1, 1, new Yard([first, second], type)).Steps;

    [Test]
    public void A_long_search_can_be_spread_over_frames()
    {
        using var game = new TestGame();
        new SceneObject("Paths").AddComponent<QBPathFind>();
        QBPathFindResult? found = null;
        QBPathFind.FindPath(0, 0, 120, 0, new BigMapPathFindEngine(), result => found = result);

        game.Step();
        game.Step();
        Assert.That(found, Is.Null);
        game.Step();
        Assert.That(found?.Steps, Is.EqualTo(120));
    }

    private sealed class Yard(string[] rows, TILE_SERACH_TYPE type) : QBPathFindBasic
    {
        public override void GetTileProperty(int x, int y, QBPathFindNode start, QBPathFindNode end, out bool isWalkable, out int score) =>
            (isWalkable, score) = (isTileWalkable(x, y), Math.Abs(end.x - x) + Math.Abs(end.y - y));

        public override bool isTileWalkable(int x, int y) => rows.ElementAtOrDefault(y)?.ElementAtOrDefault(x) == '.';

        public override TILE_SERACH_TYPE GetTileSerachType() => type;
    }
}
