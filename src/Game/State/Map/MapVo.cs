namespace KeepTheLamp;

/// <summary>The city of this run: its buildings, who roams it, and what the player has seen of it.</summary>
public sealed class MapVo : IJsonSerializable
{
    public List<BuildingVo> allBuildingVoList = [];
    public List<BigMapActorVo> bossList = [];

    /// <summary>In tiles.</summary>
    public int maxTileX, maxTileY;

    public List<QBIntVector2> noForgOfWarTileList = [];
    public BigMapActorVo player = new();

    /// <summary>The building that the player is in.</summary>
    public BuildingVo? CurrentEnterBuildVo { get; set; }

    /// <summary>The house in which the first lesson is given, until the hero has left it.</summary>
    public BuildingVo? FirstHouse { get; set; }

    public bool IsInSafeHouse => CurrentEnterBuildVo is { isSetAsSafeHouse: true };

    /// <summary>In which not one chest is left.</summary>
    public int SearchedBuildings => allBuildingVoList.Count(building => building.discoveredRate > 99);

    /// <summary>A run without a city can't go on.</summary>
    public BuildingVo? SafeHouse => allBuildingVoList.Find(building => building.isSetAsSafeHouse);

    public bool CheckDataValid() => allBuildingVoList.Count > 0;

    public BuildingVo? GetBuildingVoAt(int x, int y) => allBuildingVoList.Find(building => building.x == x && building.y == y);

    public bool isUnderGrayTile(int tileX, int tileY) => !noForgOfWarTileList.Contains(new QBIntVector2(tileX, tileY));

    public void MarkTileNoForgOfWar(int tileX, int tileY)
    {
        // The last column and row are the edge behind the map, whose fog clears with it.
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

    /// <summary>After a defence night some of the emptied buildings are worth a visit again.</summary>
    public void ResetBuildInNew()
    {
        if (DFGameMgr.Instance.GetCurCheckPointInfo() is not { Reset_building: [var reset, ..] } night) return;

        foreach (var building in allBuildingVoList
            .Where(building => building.discoveredRate > 99 && building.dropMissionItemIDList.Count == 0)
            .Take(reset.count)) building.ResetData(night.ID);
    }

    /// <summary>Without a safe house he stays where he is.</summary>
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
