/*
 * Lays out a grid of 3 by 2 blocks and fills it with buildings from the map pools. One block,
 * drawn by dice, uses the pool for the start and sets Home; the others use the normal pool. Life
 * then picks its goals from Unsearched and moves between them tile by tile.
 */
namespace KeepTheLamp.Bench.Beginner;

/// <summary>One city: the buildings around a home, where the layouts put them.</summary>
public sealed class City
{
    private const int BlocksX = 3;
    private const int BlocksY = 2;
    private const int BlockSize = 10;

    private readonly List<Building> buildings = [];
    private readonly Queue<string> landmarks;

    public City()
    {
        // ConvertAll makes a list of its own, so the removal and the shuffle leave the source list
        // alone. The queue hands out each entry once; when it runs dry, further fixed sites stay
        // empty.
        var names = MetaSceneGenerate.instance.GetNewMustShowBuildingList().ConvertAll(building => building.ID);
        names.Remove("Airport");
        GeneralUtils.ShuffleList(names);
        landmarks = new Queue<string>(names);

        var start = (Dice.Range(0, BlocksX), Dice.Range(0, BlocksY));
        for (var x = 0; x < BlocksX; x++)
            for (var y = 0; y < BlocksY; y++)
                PlaceBlock(x, y, isStart: start == (x, y));
    }

    public Tile Home { get; private set; }

    /// <summary>
    /// A building nobody has entered reports one chest, so it is listed before its real number is
    /// drawn.
    /// </summary>
    public IEnumerable<Building> Unsearched => buildings.Where(building => building.ChestsLeft > 0);

    private void PlaceBlock(int blockX, int blockY, bool isStart)
    {
        var pool = isStart ? MetaMapPoolConfig.instance.bornMapPool : MetaMapPoolConfig.instance.normalMapPool;
        // Maps are numbered column by column: block (2, 1) takes map 2 * 2 + 1 = 5, so both pools
        // need at least six.
        foreach (var site in pool.allMapInfoList[blockX * BlocksY + blockY].allTileInfoList)
        {
            var tile = new Tile(blockX * BlockSize + site.tileX, blockY * BlockSize + site.tileY);
            if (site.key == MetaEachBuildingTiledInfo.SPECIAL_KEY_SAFE_HOUSE)
            {
                if (isStart) Home = tile;
            }
            else if (site.key == MetaEachBuildingTiledInfo.SPECIAL_KEY_FIXED_BUILDING)
            {
                if (landmarks.TryDequeue(out var landmark)) buildings.Add(new Building(landmark, tile));
            }
            else if (site.key != MetaEachBuildingTiledInfo.SPECIAL_KEY_NPC)
            {
                buildings.Add(new Building(site.key, tile));
            }
        }
    }
}

public readonly record struct Tile(int X, int Y)
{
    /// <summary>Diagonal steps count as one.</summary>
    public int StepsTo(Tile other) => Math.Max(Math.Abs(X - other.X), Math.Abs(Y - other.Y));

    /// <summary>
    /// Goes diagonally until one axis fits, then straight: from (0, 0) to (5, 2) takes five steps,
    /// just what StepsTo says. At the goal it stays put.
    /// </summary>
    public Tile OneStepTowards(Tile other) => new(X + Math.Sign(other.X - X), Y + Math.Sign(other.Y - Y));
}
