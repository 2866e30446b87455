namespace KeepTheLamp;

/// <summary>The saved record of the city: its buildings, the bosses, and the tiles that the player has seen.</summary>
public sealed class MapVo : IJsonSerializable
{
    public List<BuildingVo> allBuildingVoList = [];
    public List<BigMapActorVo> bossList = [];

    /// <summary>The size in tiles.</summary>
    public int maxTileX, maxTileY;

    public List<QBIntVector2> noForgOfWarTileList = [];
    public BigMapActorVo player = new();

    /// <summary>The building that the player has entered.</summary>
    public BuildingVo? CurrentEnterBuildVo { get; set; }

    /// <summary>The building of the tutorial, until the hero has left it.</summary>
    public BuildingVo? FirstHouse { get; set; }

    public bool IsInSafeHouse => CurrentEnterBuildVo is { isSetAsSafeHouse: true };

    /// <summary>The number of buildings without any chest left.</summary>
    public int SearchedBuildings => allBuildingVoList.Count(building => building.discoveredRate > 99);

    /// <summary>The player's safe house; null if there is no city, and the run can't go on.</summary>
    public BuildingVo? SafeHouse => allBuildingVoList.Find(building => building.isSetAsSafeHouse);

    public bool CheckDataValid() => allBuildingVoList.Count > 0;

    public BuildingVo? GetBuildingVoAt(int x, int y) => allBuildingVoList.Find(building => building.x == x && building.y == y);

    public bool isUnderGrayTile(int tileX, int tileY) => !noForgOfWarTileList.Contains(new QBIntVector2(tileX, tileY));

    public void MarkTileNoForgOfWar(int tileX, int tileY)
    {
        // The last column and row are the edge of the map. Their fog is removed too.
        if (tileX < 0 || tileX > maxTileX || tileY < 0 || tileY > maxTileY || !isUnderGrayTile(tileX, tileY)) return;

        noForgOfWarTileList.Add(new QBIntVector2(tileX, tileY));
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.BIG_MAP_FOG_VO_CHANGE);
    }

    public void MarkTileAroundNoForgOfWar(int tileX, int tileY)
    {
        foreach (var x in (int[])[tileX, tileX + 1, tileX - 1])
        {
            foreach (var y in (int[])[tileY, tileY + 1, tileY - 1]) MarkTileNoForgOfWar(x, y);
        }
    }

    /// <summary>Fills some of the emptied buildings again, after a defence night.</summary>
    public void ResetBuildInNew()
    {
        if (DFGameMgr.Instance.GetCurCheckPointInfo() is not { Reset_building: [var reset, ..] } night) return;

        foreach (var building in allBuildingVoList
            .Where(building => building.discoveredRate > 99 && building.dropMissionItemIDList.Count == 0)
            .Take(reset.count)) building.ResetData(night.ID);
    }

    /// <summary>Puts the player on the tile of the safe house. Without one he stays where he is.</summary>
    public void PutPlayerAtHome()
    {
        if (SafeHouse is not { } home) return;
        CurrentEnterBuildVo?.CalculateDiscoveredRate();
        CurrentEnterBuildVo = home;
        FirstHouse = null;
        (player.x, player.y) = (home.x, home.y);
    }

    public void Fields(JsonFields json)
    {
        json.Records("a", allBuildingVoList);
        json.Records("b", bossList);
        json.Field("c", ref maxTileX);
        json.Field("d", ref maxTileY);
        json.Record("f", player);

        List<BuildingVo> firstHouse = FirstHouse == null ? [] : [FirstHouse];
        json.Records("g", firstHouse);
        FirstHouse = firstHouse.FirstOrDefault();
        json.Objects("e", noForgOfWarTileList, (json, ref tile) =>
        {
            var (x, y) = (tile.x, tile.y);
            json.Field("x", ref x);
            json.Field("y", ref y);
            tile = new QBIntVector2(x, y);
        });
    }
}
