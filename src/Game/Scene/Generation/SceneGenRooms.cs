namespace KeepTheLamp;

/// <summary>Fills every floor with rooms: first those that a table names, then random ones.</summary>
public sealed class SceneGenRooms(SceneGenDTO dto) : SceneGenBasic(dto)
{
    private const string StoryStyle = "House_L3";

    /// <param name="template">The rooms that have their fixed places.</param>
    public void Generate(MetaBuildingTemplate? template = null)
    {
        foreach (var room in template?.allTileInfoList ?? []) CreateRoomAt(room.tileX, room.tileY, room.styleID, room.size);
        FillFloors();
    }

    public void GenerateNew(CheckPointInfo stage)
    {
        foreach (var floor in plan.Floors) CreateRoom(stage, floor);
        FillFloors();
    }

    /// <summary>Makes the safe house, which is one large room.</summary>
    public void GenerateDefend()
    {
        var house = QuillBoxFacade.RES?.GetRes<ObjectTemplate>($"Prefab/Rooms/Safehouse/Safehouse_{HouseNumber}", logError: true);
        SetRoomAtTile(house?.Copy(), 0, 0, plan.tileXNum);
    }

    /// <summary>Tells the defence night where the house begins and ends.</summary>
    public void TellHouseRange()
    {
        if (RoomRoot.Find($"Safehouse_{HouseNumber}/Range") is not { } range) return;

        DFGameMgr.Instance.RangePos = [range.Transform.Position, PlaceOf(range, "EndPos"), PlaceOf(range, "UpPos")];
    }

    public void TellPatrolRange()
    {
        if (RoomRoot.Find($"Safehouse_{HouseNumber}/PatrolRange") is not { } paths) return;

        var ends = DFGameMgr.Instance.PatrolRange;
        for (var path = 0; path < ends.Length / 2; path++)
            (ends[2 * path], ends[2 * path + 1]) = (PlaceOf(paths, $"StartPos{path + 1}"), PlaceOf(paths, $"EndPos{path + 1}"));
    }

    private static Vector2 PlaceOf(SceneObject markers, string name) => markers.Find(name)!.Transform.Position;

    private void CreateRoom(CheckPointInfo stage, int floor)
    {
        var tilesSoFar = 0;
        var row = DungeonConfig.Instance.GetRoomInfoById(stage.room_set[plan.RowOf(floor)])!;
        foreach (var (index, id) in row.structure.Index())
        {
            var part = DungeonConfig.Instance.GetRoomPrefabInfoById(id)!;
            // The lift has a tile of its own. What stands to the right of it moves on by one.
            var isPastLift = stage.floor > 1 && tilesSoFar >= stage.stairs - 1;
            var room =
                SetRoomAtTile(MetaSceneGenerate.instance.GameNewRoom(part.room_list), tilesSoFar + (isPastLift ? 1 : 0), floor, part.size);
            if (room != null) room.AddComponent<RoomController>().SetRoomInfo(row, index, plan.actorRootTrans.SceneObject);
            tilesSoFar += part.size;
        }
    }

    private void FillFloors()
    {
        foreach (var floor in plan.Floors) DoFillEachFloorEmptySpace(floor);
    }

    private void DoFillEachFloorEmptySpace(int floor)
    {
        for (var start = 0; start < plan.tileXNum;)
        {
            if (IsTileBlock(start, floor))
            {
                start++;
                continue;
            }
            var run = Math.Min(FindEmptySpaceSize(start, floor), RoomRandomTemplate.LongestRun);
            foreach (var width in RoomRandomTemplate.GetRoomGenTemplateByEmptySize(run))
            {
                CreateRoomAt(start, floor, plan.metaBuildingInfo?.GetRandomStyleKey() ?? StoryStyle, width);
                start += width;
            }
        }
    }

    private int FindEmptySpaceSize(int startIndex, int floor) =>
        Enumerable.Range(startIndex, plan.tileXNum - startIndex).TakeWhile(x => !IsTileBlock(x, floor)).Count();

    private void CreateRoomAt(int startIndex, int floor, string style, int roomSize) =>
        SetRoomAtTile(MetaSceneGenerate.instance.GetNewRandomRoom(style, roomSize), startIndex, floor, roomSize);
}
