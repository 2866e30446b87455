namespace KeepTheLamp;

/// <summary>
/// Fills the land between the buildings: a lane from each door to the nearest street, cottages along the lanes, and woods and
/// fields behind them. It follows from where the buildings stand, so a city looks the same at every visit.
/// </summary>
public sealed class BigMapScenery : Component
{
    private const int BlockSize = GlobalConfig.BIG_MAP_EACH_GROUP_X_NUM;
    private const float RevealSeconds = 0.7f;

    private static readonly Color fogTint = Color.Parse("#56608080");

    public ObjectTemplate lane;

    /// <summary>Where the streets of the ground run from north to south, in tiles from its left edge.</summary>
    public float[] streets = [];

    /// <summary>The borders between rows along which the ground has a street of its own.</summary>
    public int[] crossStreets = [];

    public string folder = "";

    /// <summary>Pictures of the folder. One that stands here twice comes twice as often.</summary>
    public string[] town = [], woods = [], meadow = [];

    private readonly HashSet<QBIntVector2> besideLane = [];
    private readonly List<(QBIntVector2 Tile, Sprite Sprite)> underFog = [];

    protected override void OnCreate() => Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.BIG_MAP_FOG_VO_CHANGE), Reveal);

    protected override void OnStart()
    {
        foreach (var building in Current.Map.allBuildingVoList) LayLane(building.Tile);
        for (var y = 0; y < Current.Map.maxTileY; y++)
        {
            for (var x = 0; x < Current.Map.maxTileX; x++) Plant(new QBIntVector2(x, y));
        }
    }

    private void LayLane(QBIntVector2 door)
    {
        // The first row of a block has the avenue or the edge of the map before its doors.
        if (door.y % BlockSize == 0 || crossStreets.Contains(door.y)) return;

        var from = door.x + 0.5f;
        var to = streets.MinBy(street => MathF.Abs(street - from));
        lane.Copy<Line>(SceneObject).Points.AddRange(
            [new Vector2(from, door.y) * BigMapUtils.TileSize, new Vector2(to, door.y) * BigMapUtils.TileSize]);
        for (var x = (int)MathF.Min(from, to); x < MathF.Max(from, to); x++) besideLane.Add(new QBIntVector2(x, door.y));
    }

    private void Plant(QBIntVector2 tile)
    {
        // The last row and column of each block belong to avenues, the river and the railway.
        if (tile.x % BlockSize == BlockSize - 1 || tile.y % BlockSize == BlockSize - 1) return;
        if (Current.Map.GetBuildingVoAt(tile.x, tile.y) != null) return;

        var chance = Scatter(tile.x, tile.y);
        var hasStreet = besideLane.Contains(tile) || crossStreets.Contains(tile.y) || tile.y == BlockSize;
        var isWooded = Scatter(tile.x / 3, tile.y / 2) % 5 < 2;
        var (pictures, percent) = hasStreet ? (town, 75) : isWooded ? (woods, 85) : (meadow, 45);
        if (chance % 100 >= percent) return;

        var sprite = new SceneObject("Scenery", SceneObject).AddComponent<Sprite>();
        sprite.image = QuillBoxFacade.RES?.GetRes<Picture>($"{folder}/{pictures[chance / 100 % pictures.Length]}", logError: true);
        (sprite.sortingLayer, sprite.order) = (SortingLayer.Scenery, -tile.y);
        sprite.Transform.LocalPosition = BigMapUtils.GetTileCenterPos(tile) + new Vector2(chance % 7 - 3, chance % 11 - 3) * 0.015f;
        if (!Current.Map.isUnderGrayTile(tile.x, tile.y)) return;

        sprite.color = fogTint;
        underFog.Add((tile, sprite));
    }

    private void Reveal()
    {
        for (var i = underFog.Count - 1; i >= 0; i--)
        {
            var (tile, sprite) = underFog[i];
            if (Current.Map.isUnderGrayTile(tile.x, tile.y)) continue;
            sprite.TweenColor(Color.White, RevealSeconds).Unscaled();
            underFog.RemoveAt(i);
        }
    }

    /// <summary>A number that looks random, but is always the same for a tile.</summary>
    private static int Scatter(int x, int y)
    {
        var mixed = (uint)(x * 73856093 ^ (y + 7) * 19349663) * 2654435761;
        return (int)((mixed ^ mixed >> 15) * 2246822519 >> 8);
    }
}
