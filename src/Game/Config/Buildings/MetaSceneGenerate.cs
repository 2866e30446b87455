namespace KeepTheLamp;

/// <summary>The buildings of the world and the rooms from which they are put together.</summary>
public sealed class MetaSceneGenerate : MetaTable<MetaSceneGenerate>
{
    private Dictionary<string, MetaSceneGenerateBuildingInfo> buildings = [];
    private Dictionary<(string Style, int Size), RoomGroup> rooms = [];

    public MetaSceneGenerateBuildingInfo[] buildingList = [];
    public MetaSubRoomInfo[] roomList = [];

    public void Initialize(string json)
    {
        Read("SceneGenerateConfig", json);
        rooms = roomList
            .GroupBy(room => (room.roomStyle, room.roomSize))
            .ToDictionary(group => group.Key, group => new RoomGroup([.. group], group.Sum(room => room.weight)));
        buildings = buildingList.ToDictionary(building => building.ID);
        foreach (var building in buildingList) building.Initialize();
    }

    /// <summary>The buildings that every world map must contain, in a list of its own.</summary>
    public List<MetaSceneGenerateBuildingInfo> GetNewMustShowBuildingList() =>
        [.. buildingList.Where(building => building.buildingType == BUILDING_TYPE.FIX_BUILDING)];

    /// <summary>An unknown id gives the first building of the table.</summary>
    public MetaSceneGenerateBuildingInfo GetBuildingInfoByID(string id)
    {
        if (buildings.TryGetValue(id, out var building)) return building;

        Log.Error("Can't get building info with ID: " + id);
        return buildingList[0];
    }

    public MetaSubRoomInfo? GetRandomRoomInfoByStyle(string style, int roomSize)
    {
        var room = rooms.TryGetValue((style, roomSize), out var group)
            ? WeightedPick.FromOne(group.Rooms, group.TotalWeight, room => room.weight)
            : null;
        if (room == null) Log.Error($"Can't get room prefab name with style : {style} size : {roomSize}");
        return room;
    }

    /// <summary>Makes a random room of a style and width. In the story mode it holds nothing to find.</summary>
    public SceneObject? GetNewRandomRoom(string style, int roomSize)
    {
        var room = GetRandomRoomInfoByStyle(style, roomSize) is { } info ? GameNewRoom(info.prefabID) : null;
        if (room == null || !GlobalConfig.IsStoryMode) return room;

        foreach (var chest in room.GetComponentsBelow<SceneChestBox>()) chest.SceneObject.SetActive(false);
        return room;
    }

    public SceneObject? GameNewRoom(string prefabID)
    {
        var room = MetaPrefabPath.instance.GetTemplate(prefabID)?.Copy();
        if (room != null) room.GetComponent<SceneActiveCreateStuffBasic>()!.prefabID = prefabID;
        return room;
    }

    private sealed record RoomGroup(MetaSubRoomInfo[] Rooms, int TotalWeight);
}

/// <summary>One room template.</summary>
public sealed class MetaSubRoomInfo
{
    public string prefabID = "";

    /// <summary>Width in tiles, 1 to 3.</summary>
    public int roomSize;

    public string roomStyle = "";
    public int weight;
}
