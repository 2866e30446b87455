namespace KeepTheLamp;

/// <summary>Where the tiles lie. The corner of the first one is the origin of the scene.</summary>
public static class BigMapUtils
{
    public static readonly Vector2 TileSize = new(GlobalConfig.BIG_MAP_TILE_WIDTH, GlobalConfig.BIG_MAP_TILE_HEIGHT);

    public static Vector2 GetTileCenterPos(QBIntVector2 tile) => new Vector2(tile.x + 0.5f, tile.y + 0.5f) * TileSize;

    public static QBIntVector2 GetTileIndexByPos(Vector2 point) =>
        new((int)MathF.Floor(point.X / TileSize.X), (int)MathF.Floor(point.Y / TileSize.Y));

    /// <summary>What the map calls a building. The house of somebody whom the hero has met has that person's name.</summary>
    public static string NameOf(BuildingVo building) => building.isSetAsSafeHouse
        ? QuillBoxFacade.I18N.GetText("BigMap_Home")
        : QuillBoxFacade.I18N.NameOf(building.Host?.npcMetaID ?? building.metaBuildingType);

    public static bool IsOnMap(QBIntVector2 tile) =>
        tile is { x: >= 0 and < GlobalConfig.BIG_MAP_TILE_MAX_NUM_X, y: >= 0 and < GlobalConfig.BIG_MAP_TILE_MAX_NUM_Y };
}
