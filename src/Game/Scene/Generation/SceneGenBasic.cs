namespace KeepTheLamp;

/// <summary>One step in putting a building together.</summary>
public abstract class SceneGenBasic(SceneGenDTO dto)
{
    protected readonly SceneGenDTO mDTO = dto;

    /// <summary>Which of the four houses the player lives in. Any other safe house is the first.</summary>
    protected static int HouseNumber => Home.Level.house;

    protected SceneObject RoomRoot => mDTO.roomRootTrans.SceneObject;

    /// <summary>The doors and lifts that a safe house brings along.</summary>
    protected IEnumerable<SceneObject> HouseFittings(string tag) =>
        RoomRoot.Find($"Safehouse_{HouseNumber}/CommonDeco")?.Children.Where(fitting => fitting.Tag == tag && fitting.IsActive).ToList()
            ?? [];

    protected void MarkTileBlock(int x, int y) => mDTO.tileBlockArray[mDTO.IndexOf(x, y)] = true;

    protected bool IsTileBlock(int x, int y) => mDTO.tileBlockArray[mDTO.IndexOf(x, y)];

    protected SceneObject? TryToGetRoomByTile(int x, int y) => mDTO.Contains(x, y) ? mDTO.tileRoomReferenceArray[mDTO.IndexOf(x, y)] : null;

    /// <summary>Puts a new room in its place and into the building's memory.</summary>
    /// <param name="room">Without one, its tiles stay empty for good.</param>
    /// <returns>Nothing if it doesn't fit there.</returns>
    protected SceneObject? SetRoomAtTile(SceneObject? room, int x, int y, int roomSize)
    {
        var tiles = Enumerable.Range(x, roomSize);
        if (tiles.Any(tile => !mDTO.Contains(tile, y) || IsTileBlock(tile, y)))
        {
            Log.Error($"There is no space for a room of {roomSize} at tile {x} of floor {y}");
            if (room != null) room.Destroy();
            return null;
        }
        foreach (var tile in tiles) MarkTileBlock(tile, y);
        if (room == null) return null;

        room.SetParent(RoomRoot);
        room.Transform.LocalPosition = SceneGenDTO.PlaceOf(x, y);
        room.GetComponent<SceneActiveCreateStuffBasic>()!.FirstTimeCreate();
        return mDTO.tileRoomReferenceArray[mDTO.IndexOf(x, y)] = room;
    }

    /// <summary>A record's place is not exact after it has been saved.</summary>
    protected static bool IsSamePlace(Vector2 one, Vector2 other) => MathF.Abs(one.X - other.X) < 0.1f && MathF.Abs(one.Y - other.Y) < 0.1f;
}
